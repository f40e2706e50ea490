/*
 * Answers too many hits with a walk to a place near the hero, while the rest goes on being timed.
 * The base counts the hits and calls React, which sets targetPos; updateStayAction then walks
 * there until WalkTo finds the foe close enough and clears it. A set targetPos makes Reacts true,
 * which stops the counting of hits.
 */
namespace Game.Battle;

/// <summary>A pause in which the foe walks to another place after too many hits.</summary>
public class FoeWalkDull : FoeBaseTouchyDull
{
    private Vector2? targetPos;

    public FoeWalkDullConfig? dullConfig => config as FoeWalkDullConfig;

    protected override bool Reacts => targetPos != null;

    public override void WillExit(State? next, bool disposed)
    {
        // If it were kept, Reacts would still be true in the next pause and hits wouldn't count.
        targetPos = null;
        base.WillExit(next, disposed);
    }

    public override void updateStayAction(float dt)
    {
        if (targetPos is { } place)
            WalkTo(place);
        base.updateStayAction(dt);
    }

    public Vector2 getAwayPos() => FoeLandings.Beside(enemy, battleObject.hero, range) + FoeLandings.AnyOf(dullConfig!.pos);

    protected override void React()
    {
        // Chosen once for each walk, so the foe doesn't follow the hero if he moves on.
        targetPos = getAwayPos();
        enemy.removeLinearVelocity();
        enemy.resetDirection();
        enemy.playWalkAnime();
    }

    private void WalkTo(Vector2 place)
    {
        enemy.updateLinearVelocity(config!.speed, place, !config.faceHero);
        if (!Vector2Convert.similar(place, enemy.footCenter))
            return;

        targetPos = null;
        enemy.playHoldAnime();
        enemy.removeLinearVelocity();
    }
}
