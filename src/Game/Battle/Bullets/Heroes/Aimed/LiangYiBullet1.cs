/*
 * Follows its target on the ground while a second figure falls from above, and does its damage at
 * the strike beat. OnStrike shows the impact and calls triggerDamage, which first sends a burst at
 * each active enemy with signs and then hurts the target itself. Without a source hero or an
 * equipment skill, no damage is done.
 */
namespace Game.Battle;

/// <summary>Falls on one foe, takes a share of his maximum health, and bursts the signs on every foe who has some.</summary>
public sealed class LiangYiBullet1 : OneAnimationBullet
{
    private const string Falling = "eft_skill_97";
    private const float FallHeight = 10.24f;

    public void triggerDamage(Unit? unit)
    {
        if (SourceHero is not { } hero || instanceData.equipmentSkill is not { } skill)
            return;

        // Runs before the target is checked, so signs burst even if the target is gone. ToList
        // makes a copy, so changes to the enemies during the loop cannot disturb it.
        foreach (var marked in unitMgr.activeEnemies().OfType<HealthUnit>().ToList())
        {
            if (marked.signObj is { count: > 0 and var signs } && bulletConfig.dropout is { } burst)
                hero.createJQYBBullet(marked, burst, skill, signs, signs);
        }

        if (unit is not Foe { active: true } foe)
            return;

        // With 1000 maximum health and a finalRate of 0.05, change is -50.
        new UnitHurtParameters(UnitHurtType.Damage)
        {
            triggerSound = false,
            sourceUnit = hero,
            targetUnit = foe,
            change = -foe.healthIns.maxHealth * skill.skillIns.instance.finalRate,
        }.hurt();
    }

    protected override void Place()
    {
        DrawOn(SortingLayer.GroundEffect);
        var upSa = AddFigure(Falling, SortingLayer.UnitEffect);
        upSa?.y = FallHeight;
        upSa?.setAnimation("skill2", false);
    }

    protected override void Follow() => xy = LiveTarget?.groundCenter ?? xy;

    protected override void OnStrike()
    {
        var place = LiveTarget?.bodyCenter ?? xy + new Vector2(0, 0.3f * FallHeight);
        parentNode.PutFigure(Falling, place, SortingLayer.UnitEffect)?.runRemoveActionByAnimationAsINode("skill3");
        triggerDamage(instanceData.targetUnit);
    }
}
