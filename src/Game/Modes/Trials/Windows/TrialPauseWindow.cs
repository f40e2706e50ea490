using TrialUI;

namespace Game.Modes;

/// <summary>The pause menu of a trial: the hero's values and his choices in this run, and the buttons to continue or leave.</summary>
public sealed class TrialPauseWindow : BattleWindow<TrialPauseMainNode, TrialPauseNode>
{
    public override BattleWindowPauseType pauseType => BattleWindowPauseType.Always;

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun(); // the fight goes on while the menu opens
        viewNode.continueBtn.Clicked.Add(CloseBtnEvent);
        viewNode.endBtn.Clicked.Add(onClickEndBtn);
        if (hero is not { } fighter)
            return;

        viewNode.attributeList.Fill(
            TrialTechBookInfoAttributeNode.AttributesOf(fighter), static (Label label, string line) => label.Text = line);
        var (techs, abilities) = (fighter.ins.techInsList, fighter.ins.abilityInsList);
        viewNode.list.Fill(Enumerable.Range(0, techs.Count + abilities.Count), (TrialTechBookInfoCellNode cell, int index) =>
        {
            if (index < techs.Count)
                cell.reload(techs[index].data);
            else
                cell.reload(abilities[index - techs.Count].data);
        });
        viewNode.hideTechData.SelectedIndex = viewNode.list.ItemCount == 0 ? 1 : 0;
    }

    private void onClickEndBtn() => PopupManager.Instance.ShowWindow(new TrialBreakAlertWindow(quitBattle));

    private void quitBattle()
    {
        if (educationNode.battleObject is { isTrialBattle: true } battle)
            battle.stageObj.quitBattle();
        CloseBtnEvent();
    }
}
