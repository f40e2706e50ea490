/*
 * Fills the cards and the skill panel of the choice windows. A window calls reload with an offer
 * and sets confirmBtnEvent; a tap on the card then disables it and passes the card itself to that
 * event, from which the window reads the chosen data. The tech card serves techs and abilities
 * alike, and holds just one of the two at a time.
 */
using EducationUI;

namespace TrialUI;

/// <summary>The card of an offered tech or ability. Its colour shows the family, its cell the quality.</summary>
public partial class TrialTechChooseCellNode
{
    /// <summary>
    /// Width of the tip, and its distance below the top of the info button.
    /// </summary>
    private const float TipWidth = 500;
    private const float TipBelow = 50;

    public Action<TrialTechChooseCellNode>? confirmBtnEvent { get; set; }

    public TechData? techData { get; private set; }

    public AbilityData? abilityData { get; private set; }

    /// <summary>
    /// Clears abilityData, so that a reused card never holds both kinds.
    /// </summary>
    public void reload(EducationNode educationNode, TechData techData)
    {
        (this.techData, abilityData) = (techData, null);
        // The hero of the running battle decides: what he already has shows the text and number of
        // its next level, what is new shows its unlock text.
        var known = educationNode.battleObject.hero.getTechIns(techData.id) != null;
        animeNode.sectPage.SelectedPage = FamilyOf(techData);
        Show(techData.name, known ? techData.nextLevelActualDesc : techData.unlockActualDesc, techData.IconUrl, known ? techData.level : 0);
        animeNode.quality.SelectedIndex = QualityOf(techData);
        infoBtn.Visible = techData.config.categoryDesc != "";
    }

    /// <summary>
    /// Selects the sect's page by index, so sectId must match the order of the pages, whereas techs
    /// select theirs by name.
    /// </summary>
    public void reload(EducationNode educationNode, AbilityData abilityData)
    {
        (techData, this.abilityData) = (null, abilityData);
        var known = educationNode.battleObject.hero.getAbilityIns(abilityData.id) != null;
        animeNode.sectPage.SelectedIndex = abilityData.sectId;
        animeNode.basePage.SelectedIndex = abilityData.config.category == AbilityCategory.BaseAbility ? 1 : 0;
        Show(
            abilityData.name, known ? abilityData.actualDesc : abilityData.unlockActualDesc, abilityData.IconUrl, known ? abilityData.level : 0);
        animeNode.quality.SelectedIndex = abilityData.config.quality;
        // Abilities have no category tip. Hiding the button also keeps its touch handler, which
        // needs techData, from running.
        infoBtn.Visible = false;
    }

    protected override void OnCreated()
    {
        animeNode.Clicked.Add(onClickConfirmBtn);
        animeNode.button.Changed.Add(onButtonChanged);
        infoBtn.TouchBegan.Add(onInfoBtnTouchBegin);
    }

    /// <summary>Only a roguelike run sorts its techs into lists; otherwise the category decides.</summary>
    private static string FamilyOf(TechData tech) => tech.listType != "" ? tech.listType : tech.config.category switch
    {
        TechCategory.lj => TrialRoguelikeListType.lj,
        TechCategory.sdl => TrialRoguelikeListType.sdl,
        TechCategory.tlz => TrialRoguelikeListType.tlz,
        _ => "none",
    };

    /// <summary>
    /// Outside a pool the tech's own quality counts. Within one the level type decides: "s" gives
    /// black, "a" yellow and anything else cheap, whatever the configured quality is.
    /// </summary>
    private static int QualityOf(TechData tech) => tech.poolType == "" ? tech.config.quality : tech.levelType switch
    {
        TrialRoguelikeLevelType.s => BookQuality.Black,
        TrialRoguelikeLevelType.a => BookQuality.Yellow,
        _ => BookQuality.Cheap,
    };

    /// <param name="level">The hero's current level of it; 0 for none.</param>
    private void Show(string name, string desc, string icon, int level)
    {
        (animeNode.nameLabel.Text, animeNode.descLabel.Text, animeNode.iconNode.Url) = (name, desc, icon);
        (animeNode.levelLabel.Visible, animeNode.levelLabel.Text) = (level > 0, LocalizedUtils.Format("升至{0}级", level + 1));
    }

    /// <summary>
    /// Disables the card before raising the event, so a double tap reports one choice. The info
    /// button goes too, as the chosen card stays visible during its animation.
    /// </summary>
    private void onClickConfirmBtn()
    {
        if (!Touchable)
            return;

        (Touchable, infoBtn.Visible) = (false, false);
        confirmBtnEvent?.Invoke(this);
    }

    /// <summary>
    /// Fades the info button while the card is pressed; Visible is left alone, since it tells
    /// whether there is a tip.
    /// </summary>
    private void onButtonChanged() => infoBtn.Alpha = animeNode.button.SelectedPage == "down" ? 0 : 1;

    /// <summary>
    /// The offset is converted from the button's coordinates to the root's, so the tip follows the
    /// card's position.
    /// </summary>
    private void onInfoBtnTouchBegin() =>
        CommonUI.TipLabel.Show(techData!.config.categoryDesc, infoBtn.ToRoot(new Vector2(0, TipBelow)), TipWidth);
}

/// <summary>The card of an offered buff.</summary>
public partial class TrialBuffChooseCellNode
{
    public Action<TrialBuffChooseCellNode>? confirmBtnEvent { get; set; }

    public BuffData buffData { get; private set; } = null!;

    public void reload(BuffData buffData)
    {
        this.buffData = buffData;
        (animeNode.nameLabel.Text, animeNode.descLabel.Text, animeNode.iconNode.Url) = (buffData.name, buffData.desc, buffData.IconUrl);
        // Buffs know two looks here: black ones use the "mark" page, others the cheap quality with
        // the "lj" page.
        animeNode.quality.SelectedIndex = buffData.config.isBlack ? BookQuality.Black : BookQuality.Cheap;
        animeNode.sectPage.SelectedPage = buffData.config.isBlack ? "mark" : "lj";
        infoBtn.Visible = false;
    }

    protected override void OnCreated() => animeNode.Clicked.Add(onClickConfirmBtn);

    private void onClickConfirmBtn()
    {
        if (!Touchable)
            return;

        // Set before the event, so that a second tap ends at the check above.
        Touchable = false;
        confirmBtnEvent?.Invoke(this);
    }
}

/// <summary>The weapon's skill that triggers the offered books.</summary>
public partial class TrialTechChooseSkillNode
{
    public void reload(IEquipmentSkillConfig skill, string type)
    {
        (iconNode.Url, nameLabel.Text, descLabel.Text) = (skill.iconUrl, LocalizedUtils.StringForKey(skill.name), skill.localizedDesc);
        // A type other than the three skill pools leaves the title as it is.
        titleLabel.Text = type switch
        {
            TrialRoguelikePoolType.skill1 => LocalizedUtils.StringForKey("技能1"),
            TrialRoguelikePoolType.skill2 => LocalizedUtils.StringForKey("技能2"),
            TrialRoguelikePoolType.skill3 => LocalizedUtils.StringForKey("技能3"),
            _ => titleLabel.Text,
        };
    }
}
