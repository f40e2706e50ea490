/*
 * Moves the hero backwards in a short dash and then lets the animation run out. Enter steps
 * through Move, NextOver and Over, and Update advances it whenever the clock runs out. Each phase
 * has its own rule for which state may follow.
 */
namespace Game.Battle;

/// <summary>A quick step back out of danger. The hero can strike again as soon as he has landed.</summary>
public sealed class HeroBack : HeroBaseState
{
    private const float MoveTime = 4 / 60f;

    private Phase phase;
    private float distance;

    private enum Phase
    {
        None,
        Move,
        NextOver,
        Over,
    }

    public override string stateType => nameof(HeroBack);

    public override CheckNextStateType checkNextStateType => CheckNextStateType.Unvalid;

    public override void Init(StateMachine machine)
    {
        base.Init(machine);
        unvalidNextStates.UnionWith([HeroAttack, nameof(HeroBack), HeroCharge]);
    }

    public override bool IsValidNextState(State? next) => phase switch
    {
        Phase.NextOver => next?.stateType != HeroHold,
        Phase.Over => true,
        _ => base.IsValidNextState(next),
    };

    public override void DidEnter(State? previous)
    {
        // HeroBaseAttack reads this flag to credit a strike to the step back.
        ins.hasBack = true;
        distance = hero.aiMoveDistance;
        Enter(Phase.Move);
        GameSoundManager.playSFX("Retreat");
        hero.chargeObject?.prepareEndCharge();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (phase == Phase.Move)
        {
            // The last step is cut to the time left, so the steps add up to distance at any frame
            // rate. With dt 0.05 they are 75% and 25%.
            var step = distance * Math.Min(Clock.Length - Clock.Elapsed, dt) / Clock.Length;
            hero.movePosition(new(hero.node.x - step * hero.scaleX, hero.footCenter.Y));
        }

        if (phase is Phase.Move or Phase.NextOver && Clock.Passed(dt))
            Enter(phase + 1);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObject?.endCharge(false);
        phase = Phase.None;
    }

    private void Enter(Phase next)
    {
        // Set first, because TryEnter below depends on IsValidNextState, which reads it.
        phase = next;
        switch (next)
        {
            case Phase.Move:
                hero.triggerBackStart();
                hero.currentBackDelay = hero.playBackAnime() - MoveTime;
                Clock.Start(MoveTime);
                break;

            case Phase.NextOver:
                hero.triggerBackStop();
                Clock.Start(hero.currentBackDelay);
                break;

            case Phase.Over:
                machine.TryEnter(HeroHold);
                break;
        }
    }
}
