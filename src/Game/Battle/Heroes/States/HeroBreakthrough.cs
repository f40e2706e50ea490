/*
 * Runs the leap as a chain of phases from Ready to Wait. Init gives the phases their entry actions
 * and, where they are timed, their successors; the inherited Update runs the clock and calls Lift
 * during Rise and Fall. Two events change the course: OnFurther starts the rise again, and OnOver
 * ends the state from Land or Wait. DidEnter has to call HoldCamera before the first phase, since
 * Lift measures from the place stored there.
 */
namespace Game.Battle;

/// <summary>The hero bursts up through the floors of many stages.</summary>
public sealed class HeroBreakthrough : HeroSceneState
{
    private const int Ready = 1;
    private const int Crouch = 2;
    private const int Rise = 3;
    private const int Fall = 4;
    private const int Land = 5;
    private const int Wait = 6;
    private const int Done = 7;

    private const float Height = 6.75f;
    private const float Beat = 1 / 6f;
    private const float RiseTime = 10 / 6f;
    private const float FallTime = 16 / 60f;

    public override string stateType => nameof(HeroBreakthrough);

    /// <summary>
    /// Stretches the clock's steps, not the phase lengths: at 2, the rise of 10/6 s is over after
    /// 5/6 s.
    /// </summary>
    protected override float TimeScale => battleObject.breakthroughTimeScale;

    protected override bool MayGoOn => battleObject.inBreakthrough;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        Phase(Ready, () => Stand(Beat), next: Crouch);
        // The crouch gives way 1/6 s before jump3 ends.
        Phase(Crouch, () => Clock.Length = Play("jump3") - Beat, next: Rise);
        // The ease is fast at first: halfway through the time it gives 0.969, so he is already
        // about 6.54 of 6.75 units up.
        Phase(Rise, BeginRise, next: Fall, during: way => Lift(EasingFunction.EaseOutQuint(0, 1, way)));
        Phase(Fall, BeginFall, next: Land, during: way => Lift(1 - EasingFunction.EaseInQuart(0, 1, way)));
        Phase(Land, BeginLand, next: Wait);
        Phase(Wait, null);
        Phase(Done, stateOver);
    }

    public override void DidEnter(State? previous)
    {
        HoldCamera();
        mainData.breakthroughStartEvent += OnFurther;
        battleObject.breakthroughOverEvent += OnOver;
        base.DidEnter(previous);
        hero.chargeObject?.prepareEndCharge();
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObject?.endCharge(false);
        battleObject.breakthroughOverEvent -= OnOver;
        mainData.breakthroughStartEvent -= OnFurther;
        base.WillExit(next, disposed);
    }

    private void Stand(float seconds)
    {
        Clock.Length = seconds;
        Play(Anime.Hold, true);
    }

    private void BeginRise()
    {
        Clock.Length = RiseTime;
        KeepCameraClose();
        Play("jump4", true);
        GameSoundManager.playSFX("SkillWhirl");
        battleObject.enterBreakthroughAnimePrepare(RiseTime);
    }

    private void BeginFall()
    {
        Clock.Length = FallTime;
        battleObject.enterBreakthroughAnimeOver();
    }

    private void BeginLand()
    {
        Clock.Length = Play("jump5");
        GameSoundManager.playSFX("FistHitGround");
    }

    /// <summary>Moves the hero up. Floors burst where he passes them, and hide him while he is inside.</summary>
    private void Lift(float share)
    {
        LiftTo(Height * share);
        var inside = false;
        foreach (var floor in battleObject.room?.roomNode?.breakthroughBgNodes ?? [])
        {
            // The floor must get his new place before its status is read, so LiftTo comes first. A
            // single floor in Stay hides the figure; without a room it stays visible.
            floor.updateHeroBreakthrough(hero.bodyCenter);
            inside |= floor.status == RoomBgNodeStatus.Stay;
        }

        Figure?.visible = !inside;
    }

    /// <summary>Called when the hero's goal has moved further up: the way up begins again.</summary>
    private void OnFurther(int aimStage)
    {
        if (baseStatus == Rise)
            Enter(Rise);
    }

    private void OnOver()
    {
        if (baseStatus is Wait or Land)
            Enter(Done);
    }
}
