/*
 * Draws the buffs when the window is initialised, deals them to three cards and adds the chosen
 * one to the stage. A card's tap reaches onClickConfirmBtn, and the base class's Pick then closes
 * the window after the card's animation.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>The player chooses a buff for this run. The window draws the offer itself.</summary>
public sealed class TrialBuffChooseWindow(ChapterBuffIns chapterBuffData, Action<IBattleWindow>? callBack)
    : TrialChoiceWindow<TrialBuffChooseMainNode, TrialBuffChooseNode>(callBack)
{
    public List<BuffData> buffList { get; private set; } = [];

    protected override Transition Opening => viewNode.startAni1;

    protected override void OnInit()
    {
        base.OnInit();
        viewNode.infoBtn.Clicked.Add(onClickInfoBtn);
        // Must come before getSelectBuff, which reads the offer prepared here.
        chapterBuffData.prepareBuff();
        buffList = chapterBuffData.getSelectBuff();
        reloadView();
    }

    private static void onClickInfoBtn() => PopupManager.Instance.ShowWindow(new TrialBuffInfoWindow());

    private void reloadView()
    {
        Deal([viewNode.cellNode1, viewNode.cellNode2, viewNode.cellNode3], viewNode.bookCount, buffList, (cell, buff) =>
        {
            cell.reload(buff);
            cell.confirmBtnEvent = onClickConfirmBtn;
        });
        // A choice beyond the regular number is an extra one: with 2 regular choices, number 2 has
        // the normal title, while number 3 shows "(3/2)" with the special look and a tip.
        var (number, regular) = (chapterBuffData.curChooseBuffCount, chapterBuffData.selectBuffCount);
        var isExtra = number > regular;
        viewNode.isSpecial.SelectedIndex = isExtra ? 1 : 0;
        viewNode.titleLabel.Text = isExtra
            ? LocalizedUtils.Format("额外的学习机会！({0}/{1})", number, regular)
            : LocalizedUtils.Format("选择一本秘籍学习！({0}/{1})", number, regular);
        if (isExtra)
            viewNode.tipLabel.Text = LocalizedUtils.StringForKey(chapterBuffData.getBuffBounsTip());
    }

    private void onClickConfirmBtn(TrialBuffChooseCellNode cell) => Pick(cell, cell.chooseAni, () => Stage.addBuff(cell.buffData));
}
