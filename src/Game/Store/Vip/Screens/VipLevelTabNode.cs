/*
 * Draws one level's tab from the player's VipDataRoot. The lock, red dot and special page all
 * depend on the player's level or claims, so one local Refresh recomputes them together, at reload
 * and after each upgrade or claim.
 */
using EducationUI;

namespace VipUI;

/// <summary>The tab of a VIP level. The next few levels with a special perk show it.</summary>
public partial class VipLevelTabNode
{
    private const int SpecialsShown = 3;

    public void reload(EducationNode educationNode, VipData vipData)
    {
        Scope.Renew(educationNode);
        var levels = educationNode.mainData.vipDataRoot;
        Text = $"{vipData.id}";
        Scope.Listen(levels, it => it.upgradeEvent += Refresh);
        Scope.Listen(educationNode.mainData, it => it.claimVipDataEvent += _ => Refresh());
        Refresh();

        void Refresh()
        {
            var (isAhead, special) = (vipData.id > levels.level, vipData.config.special);
            // Counts the special levels between the player's and this one. At level 2, with
            // specials at 3, 5, 6 and 8, level 6 has 2 before it and shows its page, while 8 has 3
            // and looks normal, unless it brings NoAds.
            var before = levels.Ahead.Count(level => level.id < vipData.id && level.config.special != VipSpecial.None);
            locked.SelectedIndex = isAhead ? 1 : 0;
            redPoint.SelectedIndex = isAhead || vipData.IsAllClaimed ? 0 : 1;
            addTypePage.SelectedPage = isAhead && (before < SpecialsShown || special == VipSpecial.NoAds) ? PageOf(special) : "normal";
        }
    }

    /// <summary>
    /// Count and cooldown perks of one feature share a page. None and unlisted codes give "normal".
    /// </summary>
    private static string PageOf(int special) => special switch
    {
        VipSpecial.NoAds => "noAds",
        VipSpecial.AdditionalIron => "itionalIron",
        VipSpecial.ResetEnergyCount or VipSpecial.ResetEnergyCD => "reset",
        VipSpecial.PvPTrialEnterCount or VipSpecial.PvPTrialCD => "pvp",
        VipSpecial.TrialEnterCount or VipSpecial.TrialCD => "trial",
        VipSpecial.MaxTrainingLevel => "training",
        VipSpecial.ResetGetInternalForceRate or VipSpecial.ResetGetInternalForceCount => "mind",
        VipSpecial.BucketWeapon => "weapon",
        VipSpecial.BucketArmor => "equip",
        VipSpecial.Avatar => "avatar",
        _ => "normal",
    };
}
