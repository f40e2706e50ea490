/*
 * Fills the panel for the next smith level from the smith data alone and keeps nothing between
 * calls, so the owner calls reload again after a change. The place that serves this level picks
 * the page: a place without an affix lists its candidates, one that begins at this very level
 * shows its affix as new, and one from an earlier level shows the wider range of its affix.
 */
namespace EquipmentUI;

/// <summary>Shows what the next smith level brings: a higher rate, and a new affix or a wider range for the last one.</summary>
public partial class EquipmentSmithAbilityNode
{
    public void reload(EquipmentSmithInstance smith, Hero? hero)
    {
        // Capped, so that a piece at maxLevel asks for its last level and not for one beyond it.
        var level = Math.Min(smith.level + 1, smith.maxLevel);
        isMaxLevel.SelectedIndex = smith.isMaxLevelByShow ? 1 : 0;
        prevValueLabel.Text = smith.skill.getDescWithLevel(level - 1);
        nextValueLabel.Text = smith.isMaxLevelByShow ? smith.skill.desc : smith.skill.getDeltaDescWithLevel(level, hero);
        // Without a place for this level the rates above are already set, but the status page
        // stays as it was.
        if (smith.getLevelInstanceByLevel(level) is not { } place)
            return;

        if (place.currentAbilityInstance is not { } affix)
        {
            ShowCandidates(place, level);
        }
        else if (level == place.config.level)
        {
            status.SelectedPage = "Change";
            levelChangeNode.titleLabel.Text = LocalizedUtils.Format("{0}阶能力:", level);
            levelChangeNode.descLabel.Text = affix.getDescWithRange();
            levelChangeNode.ability.SelectedIndex = place.abilitys.Count > 1 ? 1 : 0;
        }
        else
        {
            status.SelectedPage = "Upgrade";
            levelUpgradeNode.titleLabel.Text = LocalizedUtils.Format("{0}阶能力范围提升", place.config.level);
            levelUpgradeNode.descLabel.Text = affix.getDescWithRange(level);
        }
    }

    private void ShowCandidates(EquipmentSmithLevelInstance place, int level)
    {
        // True where the place begins at this level, so an affix will be drawn from the full list.
        // Otherwise the level only raises upper limits, and the list narrows to the candidates
        // that gain from it.
        var drawsNow = level == place.config.level;
        status.SelectedPage = "Get";
        levelGetNode.abilitySkillLabel.Text = drawsNow
            ? LocalizedUtils.Format("锻造达到{0}阶即可随机获得一个能力", level)
            : LocalizedUtils.StringForKey("提升以下能力范围上限");
        levelGetNode.abilityList.Fill(drawsNow ? place.abilityList : place.canUpgradeAbilityList,
            (SmithLineLabel line, EquipmentSmithAbilityInstance candidate) => line.Text = candidate.getDescWithRangeByCon(level));
    }
}
