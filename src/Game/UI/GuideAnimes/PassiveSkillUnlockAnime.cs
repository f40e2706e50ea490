using CommonUI;

namespace Game.UI;

/// <summary>Mastery of a weapon has made the hero stronger.</summary>
public sealed class PassiveSkillUnlockAnime(WeaponData weaponData, EquipmentSkillConfig skillConfig) : GuideAnime
{
    private const string Highlight = "#FF6600";
    private const float BelowStageTitle = 250;

    /// <summary>Where news of the hero appear: under the title of the stage.</summary>
    internal static Vector2 Place
    {
        get
        {
            var title = educationNode.uiNode.stageInfoNode;
            return new Vector2(UIRoot.Instance.Width / 2, title.ToRoot(new Vector2(0, title.Height)).Y + BelowStageTitle);
        }
    }

    public override void start()
    {
        if (!educationNode.inBattleScene || NoticeInformationNode.CreateInstance() is not { } notice)
        {
            animeComplete();
            return;
        }

        UIRoot.Instance.AddChild(notice);
        notice.Position = Place;
        notice.infoNode.titleLabel.Text = LocalizedUtils.Format(
            "{0}熟练度达到{1}级\n攻击力提升{2}", weaponData.config.localizedName, IntConvert.colorString(skillConfig.unlockLevel, Highlight),
            IntConvert.colorString((int)skillConfig.value, Highlight));
        notice.playAni.Play(() =>
        {
            animeComplete();
            UIChild.removeFromParent(notice);
        });
    }
}
