namespace Game.Battle;

public static class ChapterTeam14Status
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int Move = 2;
    public const int Attack = 3;
    public const int Over = 4;
}

/// <summary>A few foes attack, and the others wait until these have rested.</summary>
public class ChapterTeam14Object : ChapterTeamObject
{
    /// <summary>The foes whose turn it is.</summary>
    protected readonly List<Foe> atkFoes = [];

    /// <summary>Seconds since the attack began.</summary>
    protected float AttackTime { get; private set; }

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
            if (timer.Passed(dt))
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
