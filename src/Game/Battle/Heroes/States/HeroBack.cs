namespace Game.Battle;

/// <summary>A quick step back out of danger. The hero can strike again as soon as he has landed.</summary>
public sealed class HeroBack : HeroBaseState
{
    private const float MoveTime = 4 / 60f;

    private Phase phase;
    private float elapsed;
    private float duration;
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
            var step = distance * Math.Min(duration - elapsed, dt) / duration;
            hero.movePosition(new(hero.node.x - step * hero.scaleX, hero.footCenter.Y));
        }

        if (phase is not (Phase.Move or Phase.NextOver))
            return;

        elapsed += dt;
        if (elapsed >= duration)
            Enter(phase + 1);
    }

    public override void WillExit(State? next, bool disposed)
    {
        hero.chargeObject?.endCharge(false);
        phase = Phase.None;
        elapsed = 0;
    }

    private void Enter(Phase next)
    {
        phase = next;
        elapsed = 0;
        switch (next)
        {
            case Phase.Move:
                hero.triggerBackStart();
                hero.currentBackDelay = hero.playBackAnime() - MoveTime;
                duration = MoveTime;
                break;

            case Phase.NextOver:
                hero.triggerBackStop();
                duration = hero.currentBackDelay;
                break;

            case Phase.Over:
                machine.TryEnter(HeroHold);
                break;
        }
    }
}
