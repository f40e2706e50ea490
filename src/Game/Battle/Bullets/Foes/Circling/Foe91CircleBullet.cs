namespace Game.Battle;

/// <summary>A hoop that spirals out and in again for the shot's duration. Near the end its foe may catch it.</summary>
public sealed class Foe91CircleBullet : RoamingBullet<RoamingStatus>
{
    private const float CatchShare = 0.7f;

    public bool recoverable { get; private set; }

    protected override RoamingStatus FirstPhase => RoamingStatus.Prepare;

    public void enterOver()
    {
        if (status == RoamingStatus.Prepare)
            status = RoamingStatus.Over;
    }

    protected override void EnterPhase(RoamingStatus phase)
    {
        if (phase == RoamingStatus.Over)
        {
            removeSkillByTag(Tag.Locus);
            deleteDirty();
            return;
        }

        sa?.scale = 2;
        Clock.Start(instanceData.duration);
        Fly(nameof(RoundEllipseLocus1), instanceData.locus);
    }

    protected override void UpdatePhase(float dt)
    {
        if (Clock.Passed(dt))
            enterOver();
        recoverable |= Clock.Elapsed >= CatchShare * Clock.Length;
    }
}
