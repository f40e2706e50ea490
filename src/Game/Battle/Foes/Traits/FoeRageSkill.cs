/*
 * Puts two looping flames at the foe's feet when the rage starts and moves them along in update.
 * The flames list ties the methods together: Light fills it, update walks it and stop empties it.
 * startWithUnit must run first, as it creates the list.
 */
namespace Game.Battle;

/// <summary>The flames around a foe that rages.</summary>
public sealed class FoeRageSkill : FoeBaseSkill
{
    private const string Figure = "eft_skill_69";

    private List<SkeletonAnimation> flames = null!;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        flames = [];
        GameSoundManager.playSFX("FistHitFire", 1);
        Light("skill1", SortingLayer.UnitEffect);
        Light("skill3", SortingLayer.GroundEffect);
        // Not added to flames: this burst removes itself with its animation, so neither update nor
        // stop handles it.
        enemyNode.PutFigure(Figure, default, SortingLayer.GroundEffect)?.runRemoveActionByAnimationAsINode("skill2");
    }

    public override void update(float dt)
    {
        base.update(dt);
        foreach (var flame in flames)
            flame.xy = enemy.footCenter;
    }

    public override void stop(bool dispose)
    {
        foreach (var flame in flames)
        {
            enemy.removeHiddenNode(flame);
            flame.removeFromParent();
        }

        flames.Clear();
        base.stop(dispose);
    }

    private void Light(string anime, string layer)
    {
        // Without a figure nothing is listed, so the loops need no null check.
        if (enemy.parentNode.PutFigure(Figure, enemy.footCenter, layer) is not { } flame)
            return;

        flame.setAnimation(anime, true);
        enemy.addHiddenNode(flame);
        flames.Add(flame);
    }
}
