/*
 * Lets a random few foes walk in each round: entering Move draws up to config.move.max of them and
 * starts the timer, and when that runs out the next round begins. init has to run before start,
 * which sets the first status.
 */
namespace Game.Battle;

public enum ChapterTeam82Status
{
    None = 0,
    Prepare = 1,
    Move = 2,
    MoveOver = 3,
    Over = 4,
}

/// <summary>Only a few foes walk at a time. All of them attack whenever they can.</summary>
public class ChapterTeam82Object : ChapterTeamObject<ChapterTeam82Status>
{
    private readonly List<Foe> moveFoes = [];

    public override void init()
    {
        base.init();
        statusObject.statusActions[ChapterTeam82Status.Prepare] = () => baseStatus = ChapterTeam82Status.Move;
        // The status object is set to ignore a repeated status, so this detour is what lets Move
        // be entered again and draw anew.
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

    /// <summary>
    /// A foe that joins during a round is not in moveFoes and waits for the next draw.
    /// </summary>
    public override bool canPlayMoveAnime(Foe foe) => baseStatus == ChapterTeam82Status.Move && moveFoes.Contains(foe);

    protected override void FoeDeath(Unit foe) => moveFoes.Remove((Foe)foe);
}
