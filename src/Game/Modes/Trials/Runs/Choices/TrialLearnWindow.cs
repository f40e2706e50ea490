using TrialUI;

namespace Game.Modes;

/// <summary>A choice of techs or abilities. After the last window of a chain, the hero says what he has learned.</summary>
public abstract class TrialLearnWindow(Action<IBattleWindow>? callBack)
    : TrialChoiceWindow<TrialTechChooseMainNode, TrialTechChooseNode>(callBack)
{
    private const float ToldBefore = 0.2f;

    /// <summary>The names of everything learned here and in the previous windows of the chain.</summary>
    protected List<string> bookNameList { get; private set; } = [];

    protected TrialTechChooseCellNode[] cellNodeList => [viewNode.cellNode1, viewNode.cellNode2, viewNode.cellNode3];

    protected override Transition Opening => viewNode.startAni1;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.infoBtn.Clicked.Add(onClickInfoBtn);
        foreach (var cell in cellNodeList)
            cell.confirmBtnEvent = onClickConfirmBtn;
    }

    protected abstract void onClickInfoBtn();

    /// <returns>The name of the learned tech or ability.</returns>
    protected abstract string Learn(TrialTechChooseCellNode cell);

    protected void onClickConfirmBtn(TrialTechChooseCellNode cell) => Pick(cell, cell.chooseAni, () => bookNameList.Add(Learn(cell)));

    protected override void Leave()
    {
        if (nextWindow is TrialTechChooseWindow next)
            next.bookNameList = bookNameList;
        if (nextWindow is AdventureChoseWindow adventure)
            adventure.needAni = true;
        if (nextWindow != null)
        {
            base.Leave();
            return;
        }

        var text = bookNameList.ConvertAll(static name => StringConvert.colorString(name)) switch
        {
            [var one] => LocalizedUtils.Format("获得{0}", one),
            [var first, var second] => LocalizedUtils.Format("获得{0}、\n{1}", first, second),
            _ => "",
        };
        hero?.textObject.addText("getEquip", text, 2, page: "normal");
        Scope.After(ToldBefore, base.Leave);
    }
}
