/*
 * Puts a practice target into battle, with health of 100000, a looping hold animation and the
 * figure enemy1. A push only shifts its node by the signed distance, so negative values move it
 * left.
 */
namespace Game.Battle;

/// <summary>A foe on whom the hero practises. He never fights back.</summary>
public sealed class PracticePost : Foe
{
    public const double Patience = 100000;

    public override Core.UnitLayer originLayer => Core.UnitLayer.Foe;

    public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = Patience };

    public override void triggerRepulseSkill(float distance) => node.x += distance;

    protected override void popNode()
    {
        base.popNode();
        node.size = new(1.2f, 2.8f);
        sa = node.PutFigure("enemy1", default, Core.SortingLayer.Unit, sorted: true);
        sa?.setAnimation(Anime.Hold, true);
    }
}
