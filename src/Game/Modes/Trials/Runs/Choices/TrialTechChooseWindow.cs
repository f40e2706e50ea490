/*
 * Deals the offered books to the cards and teaches the chosen one through Learn. If the stage has
 * book rules that allow it, a refresh button is shown; a successful ad result replaces techList
 * and deals again. With automatic selection, a delayed call picks a card through the same path as
 * a tap, so both end in the base class's Pick.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The player chooses a book for this run. A tea break can renew the offer.</summary>
/// <param name="type">The pool of the offer.</param>
/// <param name="skillConfig">The weapon's skill that triggers these books, if one does.</param>
public sealed class TrialTechChooseWindow(
    string type, List<TechData> techList, IEquipmentSkillConfig? skillConfig, Action<IBattleWindow>? callBack) : TrialLearnWindow(callBack)
{
    private const float AutoSelectsAfter = 0.5f;

    private readonly AdsUtils adsUtils = new();

    public List<TechData> techList { get; private set; } = techList;

    private List<TechConfig> techConfigs => techList.ConvertAll(static tech => tech.config);

    /// <summary>
    /// Null on a stage without book rules, which hides the refresh button.
    /// </summary>
    private ChapterBookIns? Books => (Stage as BookRuleStageObject)?.simpleChapterBookData;

    /// <summary>The choice of the automatic player: any but those for marked ground, which he avoids.</summary>
    public static int getAutoSelectedResult(List<TechData> techDataList) =>
        techDataList.IndexOf(techDataList.FindAll(static tech => !tech.config.warningSkill).getRandomOne() ?? techDataList.getRandomOne()!);

    protected override void OnInit()
    {
        base.OnInit();
        adsUtils.init(AdsScene.SCENE_REFRESH_TRIAL_TECH, "", playAdsResult);
        // Ties the ad helper to the window's scope, so it is disposed together with it.
        Scope.Defer(adsUtils.dispose);
        viewNode.refreshBtn.Clicked.Add(adsUtils.btnEvent);
        viewNode.titleLabel.Text = LocalizedUtils.StringForKey("选择一本秘籍学习！");
        viewNode.skillNode.Visible = skillConfig != null;
        if (skillConfig != null)
            viewNode.skillNode.reload(skillConfig, type);
        ShowOffer();
    }

    protected override void OnShown()
    {
        base.OnShown();
        // An empty offer is excluded because the base call has already begun to close the window,
        // and there is nothing to select from.
        if (Stage.autoSelecting && techList.Count > 0)
            Scope.After(AutoSelectsAfter, doAutoSelect);
    }

    protected override void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new TrialTechBookInfoWindow());

    protected override string Learn(TrialTechChooseCellNode cell)
    {
        Stage.addTech(cell.techData!);
        return cell.techData!.name;
    }

    private void ShowOffer()
    {
        Deal(cellNodeList, viewNode.bookCount, techList, (cell, tech) => cell.reload(educationNode, tech));
        reloadRefreshBtn();
    }

    /// <summary>
    /// Runs after each deal, because the answer depends on the books now on offer.
    /// </summary>
    private void reloadRefreshBtn()
    {
        viewNode.refreshBtn.Visible = Books?.checkCanRefreshBook(techConfigs) == true;
        if (viewNode.refreshBtn.Visible)
            adsUtils.adShow();
    }

    private void playAdsResult(bool result)
    {
        // The result may arrive after a card was picked; Touchable is false by then, and the offer
        // must not change under the closing window.
        if (result && Touchable)
            refreshItem();
    }

    private void refreshItem()
    {
        if (Books is not { } books)
            return;

        // The new books come from the current offer's configs and are mapped back to the player's
        // data by id, which must exist for each.
        techList = books.getRefreshTechConfigs(techConfigs).ConvertAll(book => educationData.getTechData(book.id)!);
        ShowOffer();
        viewNode.changeAni.Play();
    }

    private void doAutoSelect()
    {
        // The player may have chosen during the delay.
        if (!Touchable)
            return;

        // The index into techList is also the card's index, since Deal puts offer 0 on card 0 and
        // so on. The list is read only now, so a renewed offer is respected.
        var cell = cellNodeList[getAutoSelectedResult(techList)];
        cell.animeNode.button.SelectedPage = "down";
        onClickConfirmBtn(cell);
    }
}
