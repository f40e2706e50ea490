/*
 * Carries the hero through a change of place that the battle paces by events. Ready lasts until
 * heroJumpEvent, LeapOff and Land last as long as their animations, and Away lasts until the room
 * reports its arrival. If the battle leaves WaveStart meanwhile, the inherited Update ends the
 * state.
 */
namespace Game.Battle;

/// <summary>The hero leaps out of one place and lands in the next.</summary>
public class HeroChangeBg : HeroSceneState
{
    protected const int Ready = 1;
    protected const int LeapOff = 2;
    protected const int Away = 3;
    protected const int Land = 4;
    protected const int Done = 5;

    public override string stateType => nameof(HeroChangeBg);

    protected override bool MayGoOn => battleObject.battleStatus == BattleStatus.WaveStart;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        Phase(Ready, () => Play(Anime.Hold, true));
        Phase(LeapOff, () => Clock.Length = Play("jump1"), next: Away);
        Phase(Away, null);
        Phase(Land, () => Clock.Length = Play("jump2"), next: Done);
        Phase(Done, stateOver);
    }

    public override void DidEnter(State? previous)
    {
        battleObject.heroJumpEvent += OnJump;
        battleObject.room!.roomNode!.bgArrivedEvent += OnArrived;
        base.DidEnter(previous);
    }

    public override void WillExit(State? next, bool disposed)
    {
        battleObject.heroJumpEvent -= OnJump;
        // The room may be gone by now, unlike on entry, where it must exist.
        if (battleObject.room?.roomNode is { } room)
            room.bgArrivedEvent -= OnArrived;
        base.WillExit(next, disposed);
    }

    /// <summary>
    /// An arrival reported in any other phase is ignored, so he can't land before he has leapt.
    /// </summary>
    protected virtual bool MayLand => baseStatus == Away;

    private void OnJump()
    {
        if (baseStatus == Ready)
            Enter(LeapOff);
    }

    private void OnArrived()
    {
        if (MayLand)
            Enter(Land);
    }
}
