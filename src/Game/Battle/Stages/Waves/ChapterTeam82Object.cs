namespace Game.Battle;

public static class ChapterTeam82Status
{
    public const int None = 0;
    public const int Prepare = 1;
    public const int Move = 2;
    public const int MoveOver = 3;
    public const int Over = 4;
}

/// <summary>Only a few foes walk at a time. All of them attack whenever they can.</summary>
public class ChapterTeam82Object : ChapterTeamObject
{
    private readonly List<Foe> moveFoes = [];

    public override void init()
    {
        base.init();
        statusObject.statusActions[ChapterTeam82Status.Prepare] = () => baseStatus = ChapterTeam82Status.Move;
        statusObject.statusActions[ChapterTeam82Status.MoveOver] = () => baseStatus = ChapterTeam82Status.Move;
        statusObject.statusActions[ChapterTeam82Status.Move] = () =>
        {
            Pick(moveFoes, config.move.max);
            timer.Start(config.move.time);
        };
        statusObject.updateActions[ChapterTeam82Status.Move] = dt =>
        {
            if (timer.Passed(dt))
                baseStatus = ChapterTeam82Status.MoveOver;
        };
    }

    public override void start()
    {
        base.start();
        baseStatus = ChapterTeam82Status.Prepare;
    }

    public override bool canPlayMoveAnime(Foe foe) => baseStatus == ChapterTeam82Status.Move && moveFoes.Contains(foe);

    protected override void FoeDeath(Unit foe) => moveFoes.Remove((Foe)foe);
}
