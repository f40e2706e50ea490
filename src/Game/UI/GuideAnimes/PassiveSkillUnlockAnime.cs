/*
 * Supplies the text for NoticeAnime, which reads it when the announcement starts, not when it is
 * queued.
 */
namespace Game.UI;

/// <summary>Announces a passive skill for mastering a weapon.</summary>
public sealed class PassiveSkillUnlockAnime(WeaponData weaponData, EquipmentSkillConfig skillConfig) : NoticeAnime
{
    /// <summary>
    /// The cast drops decimals: 5.9 is shown as 5.
    /// </summary>
    protected override string Text => LocalizedUtils.Format(
        "{0}熟练度达到{1}级\n攻击力提升{2}", weaponData.config.localizedName, IntConvert.colorString(skillConfig.unlockLevel, Highlight),
        IntConvert.colorString((int)skillConfig.value, Highlight));
}
