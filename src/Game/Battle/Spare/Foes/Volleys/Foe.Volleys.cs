namespace Game.Battle;

/// <summary>A foe runs the timed shots of its attacks, so they can outlast them.</summary>
partial class Foe
{
    private ExtendList<FoeCreateAttackBulletObject>? _createBulletObjects;

    /// <summary>The timed shots that this foe runs: its own, and those that its avatars leave to it.</summary>
    public FoeCreateAttackBulletObject[] createBulletObjects => _createBulletObjects?.Array ?? [];

    public void addCreateBullet(FoeCreateAttackBulletObject obj) => (_createBulletObjects ??= []).Add(obj);

    partial void updateCreateBullet(float dt)
    {
        foreach (var volley in createBulletObjects)
        {
            volley.update(dt);
            if (!volley.deleteLater)
                continue;

            volley.stop();
            _createBulletObjects?.Remove(volley);
        }
    }

    partial void stopCreateBullet()
    {
        foreach (var volley in createBulletObjects)
            volley.stop();
        _createBulletObjects = null;
    }
}
