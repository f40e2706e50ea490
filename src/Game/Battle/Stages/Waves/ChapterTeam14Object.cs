namespace Game.Battle;

public enum ChapterTeam14Status
{
    None = 0,
    Prepare = 1,
    Move = 2,
    Attack = 3,
    Over = 4,
}

/// <summary>A few foes attack, and the others wait until these have rested.</summary>
public class ChapterTeam14Object : ChapterTeamObject<ChapterTeam14Status>
{
    /// <summary>The foes whose turn it is.</summary>
    protected readonly List<Foe> atkFoes = [];

    /// <summary>Seconds since the attack began.</summary>
    protected float AttackTime { get; private set; }

    /// <summary>Only this team is left of the stage's foes, and after its entrance all of it is out of the hero's reach, as moles are.</summary>
    private bool KeepsHeroWaiting => foes.Count > 0
        && foes.TrueForAll(static foe => foe is { isHidden: true, currentState.sourceStateType: not State.Prepare })
        && battleObject.stageObj.foes.TrueForAll(foes.Contains);

    public override void init()
    {
        base.init();
        statusObject.statusActions[ChapterTeam14Status.Prepare] = () => baseStatus = ChapterTeam14Status.Move;
        statusObject.statusActions[ChapterTeam14Status.Move] = BeginMove;
        statusObject.statusActions[ChapterTeam14Status.Attack] = () =>
        {
            AttackTime = 0;
            Pick(atkFoes, config.attack.max);
        };
        statusObject.updateActions[ChapterTeam14Status.Move] = dt =>
        {
            if (timer.Passed(dt) || KeepsHeroWaiting)
                baseStatus = ChapterTeam14Status.Attack;
        };
        statusObject.updateActions[ChapterTeam14Status.Attack] = dt =>
        {
            AttackTime += dt;
            if (atkFoes.Count == 0)
                baseStatus = ChapterTeam14Status.Move;
        };
    }

    public override void start()
    {
        base.start();
        baseStatus = ChapterTeam14Status.Prepare;
    }

    public override bool canAttack(Foe foe) => baseStatus == ChapterTeam14Status.Attack && atkFoes.Contains(foe);

    protected virtual void BeginMove() => timer.Start(config.move.time);

    protected override void FoeDeath(Unit foe) => atkFoes.Remove((Foe)foe);

    protected override void FoeDullOver(Foe foe) => atkFoes.Remove(foe);
}
