namespace Game.Battle;

/// <summary>The petals around a foe, which are an animation of its own skeleton.</summary>
public sealed class FoeFlowerSkill : FoeBaseSkill
{
    /// <summary>The character that holds a flower in place of its weapon.</summary>
    private const int FlowerBearer = 32;

    private const string Slot = "weapon02";

    private SkeletonAnimation? sa;

    private bool BearsFlower => enemyNode.character == FlowerBearer;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        sa = enemyNode.PutFigure("enemy" + enemyData.foeConfig.basic.characterString, default, SortingLayer.UnitEffect);
        if (sa == null)
            return;

        sa.setAnimation(BearsFlower ? "flower1" : "flower2", true);
        enemy.addHiddenNode(sa);
    }

    /// <summary>Sets the flower in every frame, because each animation puts the weapon back.</summary>
    public override void update(float dt)
    {
        base.update(dt);
        if (BearsFlower)
            enemy.sa?.setAttachment(Slot, "weapon02");
    }

    public override void stop(bool dispose)
    {
        if (BearsFlower)
            enemy.sa?.setAttachment(Slot, "weapon01");
        if (sa != null)
            enemy.removeHiddenNode(sa);
        INodeChild.removeFromParent(ref sa);
        base.stop(dispose);
    }
}
