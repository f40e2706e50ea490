/*
 * Lists the hero's suits that fit the trial's weapon rule and passes the chosen one to
 * educationNode before the run goes on. OnInit filters the suits first, because the visibility,
 * the inner arts and the cells are all worked out from that list. A tap on a cell ends in
 * onClickConfirmBtn, which stores the suit, runs callBack and closes; cancelling closes and runs
 * backCallback instead. If no suit fits, the view stays hidden and OnShown confirms with null.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The player chooses the hero's loadout for a trial in which he can't change it later.</summary>
/// <param name="backCallback">Called when he cancels.</param>
public sealed class TrialSuitChooseWindow(BattleStageObject battleStageObject, Action callBack, Action backCallback)
    : BattleWindow<TrialSuitChooseMainNode, TrialSuitChooseNode>
{
    private List<HeroSuitData> suitList = [];

    /// <summary>
    /// Null for a stage that is no trial; then no weapon is forced and the general hint is shown.
    /// </summary>
    private TrialData? Level => (battleStageObject as TrialStageObject)?.trialData;

    private bool isChip => Level != null && TrialKey.IsChipTrial(Level.dataRoot.trialKey);

    /// <summary>
    /// Found only for the arena, by comparing the theme's data root with this level's; null for
    /// other trials or if no theme belongs to it.
    /// </summary>
    private PTTData? pttData => Level?.dataRoot is { trialKey: TrialKey.Pvp } arena
        ? educationData.pttDataRoot.dataList.Find(theme => theme.trialObj?.dataRoot == arena)
        : null;

    /// <summary>Goes back to where he came from, also by the back key.</summary>
    public override void CloseBtnEvent()
    {
        if (!Touchable)
            return;

        base.CloseBtnEvent();
        backCallback();
    }

    protected override void OnInit()
    {
        BackgroundAlpha = FramelessAlpha;
        base.OnInit();
        viewNode.backBtn.Clicked.Add(CloseBtnEvent);
        var forced = Level?.dataRoot.config.forceWeaponType ?? WeaponCategory.All;
        // A suit without a weapon drops out even if all categories are allowed, so later code may
        // use suit.weapon without a null check.
        suitList = [.. educationData.heroData.suitList.Where(suit =>
            suit.weapon is { } weapon && (forced == WeaponCategory.All || weapon.config.weaponType == forced))];
        HadPopupAni = viewNode.Visible = suitList.Count > 0;
        viewNode.themeDescLabel.Text = DescribeTheme();
        ShowMinds();
        viewNode.list.Fill(suitList, (TrialSuitChooseCellNode cell, HeroSuitData suit) =>
        {
            cell.confirmBtnEvent = onClickConfirmBtn;
            cell.reload(educationNode, suit, battleStageObject);
        });
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (suitList.Count == 0)
            Scope.After(0, () => onClickConfirmBtn(null)); // a window can't close while it is being opened
    }

    private string DescribeTheme()
    {
        // The first match wins: arena theme, then health trial, then chip trial. A theme whose
        // weapon type is None falls through to the later cases.
        if (pttData is { config.weaponType: not WeaponCategory.None } theme)
            return TrialThemes.Describe(educationData, theme);
        if (battleStageObject is HpTrialStageObject)
        {
            return LocalizedUtils.Format(
                "{0} 该试炼中瘴气遍布,每秒对英雄[color=#ff7700]直接造成伤害[/color]\n且门派秘籍作用无法生效",
                $"<img src='ui://CommonUI/toxIcon' width={viewNode.themeDescLabel.FontSize} height={viewNode.themeDescLabel.FontSize} />");
        }

        // A chip trial whose theme names no known weapon gets the general hint too.
        return isChip && Level!.dataRoot.config is var root && WeaponCategory.GetWeaponByKey(root.theme) is { } school
            ? LocalizedUtils.Format(
                "在{0}里,使用[color=#f29f00]{1}武器[/color]可获得[color=#f29f00]额外攻击[/color]",
                LocalizedUtils.StringForKey(root.name), LocalizedUtils.StringForKey(school.name))
            : LocalizedUtils.StringForKey("进去之后就不能换了。");
    }

    private void ShowMinds()
    {
        // Needs the filtered suitList. The arts are shown only if at least one listed suit has the
        // theme's weapon, since otherwise their bonus would help none of them.
        var minds = pttData is { } theme && suitList.Exists(suit => suit.weapon!.config.weaponType == theme.config.weaponType)
            ? TrialThemes.Minds(educationNode, theme.config.weaponType)
            : [];
        viewNode.sourceLabel.Visible = minds.Count > 0;
        if (minds.Count > 0)
        {
            viewNode.sourceLabel.reload(minds.ConvertAll(static mind =>
                new SimpleRewardSource { mindData = mind, rateType = "float", extraDesc = mind.actualDesc, rate = mind.rate }));
        }
    }

    private void onClickConfirmBtn(HeroSuitData? suitData)
    {
        if (!Touchable)
            return;

        // Blocks a second tap while the choice is carried out.
        Touchable = false;
        educationNode.ChooseForTrial(suitData);
        callBack();
        // The base method, because the override here would return at once while Touchable is
        // false, and would otherwise run backCallback.
        base.CloseBtnEvent();
    }
}
