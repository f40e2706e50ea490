namespace Game.Battle;

/// <summary>A <see cref="LineBullet"/> that ends after a time.</summary>
public class DLineBullet : LineBullet
{
    protected override void popExtraParts()
    {
        base.popExtraParts();
        _currentDelay = 0;
        playAnime("skill1", false);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        if (instanceData.duration > 0 && (_currentDelay += dt) >= instanceData.duration)
            deleteDirty();
    }
}
