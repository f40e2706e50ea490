/*
 * Counts normal attacks on the foe and shows the next configured text after every hitCount of
 * them, beginning again after the last text.
 */
namespace Game.Battle;

/// <summary>Each time that it was hit often enough, the foe says something.</summary>
public sealed class FoeFakeSkill : FoeBaseSkill
{
    private int currentIndex;
    private int currentHitCount;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        currentIndex = currentHitCount = 0;
        Scope.Listen(enemy, it => it.unitOnAttackedEvent += OnAttacked);
    }

    private void OnAttacked(Unit unit, UnitHurtParameters parameters)
    {
        // The count is raised last, so other hits don't add to it. With a hitCount of 3, the third
        // hit fails 3 < 3 and the foe speaks.
        if (!parameters.IsNormalAttack || enemyData.foeConfig.fake is not { desc.Count: > 0 } config || ++currentHitCount < config.hitCount)
            return;

        currentHitCount = 0;
        // With two texts, the indexes 0, 1, 2 pick texts 0, 1, 0.
        var text = LocalizedUtils.StringForKey(config.desc[currentIndex++ % config.desc.Count]);
        enemy.damageTextObject.addText(text, DamageTextType.heal, DamageAnimeType.show, DamageIconType.fgText);
    }
}
