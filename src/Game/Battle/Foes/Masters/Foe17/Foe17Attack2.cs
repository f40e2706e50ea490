/*
 * Draws one of two patterns into a queue, then empties it volley by volley. Each trigger event
 * throws at up to bulletCount places and replays the animation while places remain. These volleys
 * all count x from the one foot position saved when the strike began.
 */
namespace Game.Battle;

/// <summary>Volleys of snowballs fill a pattern around the place where the hero stood. He has to find the gap.</summary>
public sealed class Foe17Attack2 : Foe17Attack
{
    private const string VolleyAnime = "atk3-2";

    private Queue<Vector2> pos = [];
    private Vector2 startPos;

    public new Foe17Attack2Config config => (Foe17Attack2Config)base.config;

    public override void prepare()
    {
        pos = new Queue<Vector2>(FloatConvert.toCCRandomMINUS11(1) > 0 ? config.pos1 : config.pos2);
        base.prepare();
    }

    public override void runPrepareAction() => Clock.Start(Play("atk3-1"));

    public override void runAtkAction()
    {
        startPos = Shots.TargetFoot;
        Throw(VolleyAnime);
    }

    public override bool FoeAttackAtkObject_TriggerAttackEvent()
    {
        // With 7 places and a bulletCount of 3, the volleys hold 3, 3 and 1.
        for (var i = 0; i < config.bulletCount && pos.TryDequeue(out var place); i++)
        {
            targetPos = place with { X = startPos.X + place.X };
            createBullet(config.bullet!);
        }

        if (pos.Count > 0)
            Clock.Start(Play(VolleyAnime));
        return true;
    }

    public override void runStayOverAction() => status = FoeAttackStatus.Over;
}
