/*
 * Puts a shot's data back to neutral values, so that nothing of one shot carries over to the next
 * use: references go to null, amounts and times to 0, and rates to 1.
 */
namespace Game.Battle;

partial class BulletInstanceData
{
    /// <summary>Resets the shot's values and removes its references to other objects.</summary>
    public void clear()
    {
        // The null! only quiets the compiler: basic and config must be set again before anything
        // reads them.
        basic = null!;
        config = null!;
        locus = null;
        sourceUnit = attackSourceUnit = null;
        boxSa = null;
        catapult = null;
        impactSa = impactAni = slotName = name = ani = null;
        critData = null;
        equipmentSkill = null;
        extraSignObjs = null;
        extraFgDamageRates = null;
        pos = offset = Vector2.Zero;
        originAttack = actualAttack = fgDamageRate = 0;
        duration = stunTime = lockTime = warningTime = 0;
        curHurtCount = hurtLockCount = warningSpriteType = signCount = dotCount = 0;
        followX = followWarning = isNormal = sourceUnitInWarning = false;
        ignoreColliderName = Lowercase.Body;
        damageType = DamageType.Once;
        damageMode = DamageMode.None;
        iconId = bookSource = IC.NotFound;
        signRate = scale = 1;
        attackRate = 1;
        needSourceUnitRate = true;
        // Both collections are emptied in place, so whoever holds one of them sees it empty too.
        hurtSources.Clear();
        hurtTypes.Clear();
    }
}
