/*
 * Defines preview steps that show announcements with sample texts, without game data and without
 * GuideAnimeManager's queue. Banners go through the Banner helper, which adds them to the root and
 * starts them, while the skill label and the resource display are created from their URLs by Show.
 */
using BattlePassUI;
using CommonUI;
using EducationUI;
using Engine.UI.Previews;
using EquipmentSkillUI;
using VipUI;

namespace Game.UI;

/// <summary>The announcements over the battle.</summary>
public sealed class NewsPreview : Preview
{
    public NewsPreview()
    {
        Step("a task of a pass is done", () =>
        {
            var banner = Banner(BPGetNode.CreateInstance()!);
            (banner.node.nameLabel.Text, banner.node.descLabel.Text) = ("每日任務", "擊敗 50 名山賊");
        });
        Step("a task of an event is done", () =>
        {
            var banner = Banner(HDGetNode.CreateInstance()!);
            banner.node.nameLabel.Text = "華山論劍任務完成";
            banner.node.descLabel.Text = "在試煉中獲勝 3 次";
        });
        Step("VIP points", () => Banner(VipGetNode.CreateInstance()!).node.descLabel.Text = "VIP點+60");
        Step("the weapon has a new skill", () =>
        {
            var label = Show<EquipSkillAnimeLabel>(EquipSkillAnimeLabel.URL);
            label.Position = new(750, 900);
            label.infoNode.descLabel1.Text = "劍熟練度達Lv.5";
            label.infoNode.skillNameLabel.Text = "流雲三疊";
            label.infoNode.skillNode.GetChild<SkillIconNode>("skillNode")!.iconLoader.Url = "ui://EquipmentSkillUI1/equipmentSkill101";
            // A fixed target stands in for the skill's cell, from whose centre SkillInsUnlockAnime
            // computes this point in the space of infoNode.
            label.infoNode.ani.SetValue("targetPos", 552, 1350);
            label.playAni.Play();
        });
        Step("something to read beside a window", () => Show<BattleResourceNode>(BattleResourceNode.URL).countLabel.Text = "12.3K");
    }

    /// <summary>
    /// Returns the banner already running, so callers set its texts right after the start.
    /// </summary>
    private static T Banner<T>(T banner) where T : GetBanner
    {
        UIRoot.Instance.AddChild(banner);
        // No callback is needed, as no queue waits for the end.
        banner.startAni(null);
        return banner;
    }
}
