/*
 * Places an object at the hero's hand that hits its cone as soon as it starts, with no wait for
 * the animation.
 */
namespace Game.Battle;

/// <summary>First skill of fist weapons: palms that push everybody in front of the hero.</summary>
public class EquipmentSkill1 : EquipmentSkillByObjects
{
    public override void calculateTotalDamage() { }

    protected override void Cast()
    {
        var hand = heroNode.getShootPos(hero.parent!);
        // For the other side the hand is mirrored about the hero's feet: feet at X 10 and hand at
        // 11 give 9.
        var place = _scale > 0 ? hand : hand with { X = 2 * hero.footCenter.X - hand.X };
        Place(new EquipmentSkill1Object { scale = _scale, targetVec = place }, hand);
    }
}

public sealed class EquipmentSkill1Object : EquipmentSkillObject
{
    private const float DrawnRange = 4;

    public float scale { get; init; }

    public override void start()
    {
        // A Range of 6 gives 6 / 4 = 1.5, which fits the drawing to the reach.
        Play("eft_skill_7", "skill1", SortingLayer.UnitEffect, Range / DrawnRange, scale);
        HitCone();
        TapticEngine.TriggerLight();
    }
}
