/*
 * Throws a bullet out and brings it back like a boomerang. Forward ends by the clock, but Stay has
 * no time limit and waits for a call to enterBack or enterOver. On the way back FlyBack aims at
 * the foe anew in each update, and ends the bullet when it arrives or the foe is gone. Those who
 * need to know of the end can subscribe to pushEvent.
 */
namespace Game.Battle;

/// <summary>
/// Flies the shot's <c>distance</c> in its <c>direction</c>, and lies there harmless until its foe calls it back.
/// </summary>
public sealed class Foe101Bullet : RoamingBullet<Foe101BulletStatus>
{
    private const float CatchRange = 0.5f;

    /// <summary>
    /// Raised before the base class does its own part of pushExtraParts.
    /// </summary>
    public event Action? pushEvent;

    protected override Foe101BulletStatus FirstPhase => Foe101BulletStatus.Forward;

    private float Speed => instanceData.speed != 0 ? instanceData.speed : bulletConfig.speed;

    public void enterBack()
    {
        // A call in another phase has no effect, so repeated calls do not restart the flight back.
        if (status is Foe101BulletStatus.Forward or Foe101BulletStatus.Stay)
            status = Foe101BulletStatus.Backward;
    }

    /// <summary>Ends the bullet, unless it is on its way back.</summary>
    public void enterOver()
    {
        if (status is Foe101BulletStatus.Forward or Foe101BulletStatus.Stay)
            status = Foe101BulletStatus.Over;
    }

    protected override void EnterPhase(Foe101BulletStatus phase)
    {
        // Runs before the switch, so that Stay and Over are at rest and the two flights set their
        // own velocity afterwards.
        removeLinearVelocity();
        sa?.setAlpha(phase == Foe101BulletStatus.Stay ? 0.5f : 1);
        switch (phase)
        {
            case Foe101BulletStatus.Forward:
                sa?.scale = 2;
                moveType = UnitMoveType.Position;
                updateLinearVelocity(Speed, instanceData.direction, fixAngle: false);
                // The flight is measured in time, not in distance: 6 at a speed of 3 takes 2
                // seconds. The check avoids a division by zero.
                Clock.Start(Speed > 0 ? instanceData.distance / Speed : 0);
                break;
            case Foe101BulletStatus.Stay:
                Disarm();
                break;
            case Foe101BulletStatus.Backward:
                playAnime(bulletConfig.ani, true);
                Arm();
                FlyBack();
                break;
            case Foe101BulletStatus.Over:
                Disarm();
                deleteDirty();
                break;
        }
    }

    protected override void UpdatePhase(float dt)
    {
        if (status == Foe101BulletStatus.Backward)
            FlyBack();
        else if (status == Foe101BulletStatus.Forward && Clock.Passed(dt))
            status = Foe101BulletStatus.Stay;
    }

    protected override void pushExtraParts(bool dispose)
    {
        pushEvent?.Invoke();
        base.pushExtraParts(dispose);
    }

    private void FlyBack()
    {
        // The distance check also keeps a zero vector away from Normalize. A foe closer than 0.5
        // at the moment of the call ends the bullet at once.
        if (FoeIsThere && sourceUnit.bodyCenter - bodyCenter is var way && way.Length() >= CatchRange)
            updateLinearVelocity(Vector2.Normalize(way) * Speed, fixAngle: false);
        else
            status = Foe101BulletStatus.Over;
    }
}

public enum Foe101BulletStatus
{
    None,
    Forward,
    Stay,
    Backward,
    Over,
}
