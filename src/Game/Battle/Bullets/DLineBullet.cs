/*
 * Plays "skill1" once and counts the shot's duration on the clock, deleting the bullet when it has
 * passed.
 */
namespace Game.Battle;

/// <summary>A <see cref="LineBullet"/> that ends after a time.</summary>
public class DLineBullet : LineBullet
{
    protected override void popExtraParts()
    {
        base.popExtraParts();
        Clock.Start(instanceData.duration);
        playAnime("skill1", false);
    }

    protected override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        // A duration of 0 sets no time limit here.
        if (instanceData.duration > 0 && Clock.Passed(dt))
            deleteDirty();
    }
}
