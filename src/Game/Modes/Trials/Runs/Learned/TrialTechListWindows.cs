/*
 * Two windows that list techs under a single button, which closes them and runs an optional
 * callback. They differ in when the callback comes: the adventure window runs it before the base
 * class closes the window, the reward window after. Each fills its list once, in OnInit.
 */
using TrialUI;

namespace Game.Modes;

/// <summary>Shows the techs from an adventure.</summary>
public sealed class TrialTechAdventureWindow(List<TechData> techList, Action? callBack = null)
    : BattleWindow<TrialTechAdventureMainNode, TrialTechAdventureNode>
{
    public override bool CanAppQuit => false;

    public override void CloseBtnEvent()
    {
        // Runs while this window is still open, so whatever the callback shows or changes happens
        // before the close.
        callBack?.Invoke();
        base.CloseBtnEvent();
    }

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
        viewNode.btn.Clicked.Add(CloseBtnEvent);
        viewNode.list.Fill(techList, static (TrialTechAdventureCellNode cell, TechData tech) =>
        {
            (cell.titleLabel.Text, cell.iconNode.Url) = (tech.name, tech.IconUrl);
            // Opens the details as soon as the touch begins, placed at the centre of the icon in
            // root coordinates.
            cell.Scope.On(cell.TouchBegan, () =>
                CommonUI.SkillDetailInfoNode.ShowTechDetail(tech, cell.iconNode.ToRoot(cell.iconNode.Size / 2)));
        });
    }
}

/// <summary>Shows the techs that a reward has upgraded.</summary>
public sealed class TrialTechRewardWindow(List<TechData> techList, Action? callBack = null)
    : BattleWindow<TrialTechRewardMainNode, TrialTechRewardNode>
{
    public override void CloseBtnEvent()
    {
        base.CloseBtnEvent();
        callBack?.Invoke();
    }

    protected override void OnInit()
    {
        base.OnInit();
        EndWithRun();
        viewNode.btn.Clicked.Add(CloseBtnEvent);
        viewNode.list.Fill(techList, static (TrialTechRewardCellNode cell, TechData tech) =>
        {
            (cell.nameLabel.Text, cell.iconNode.Url, cell.descLabel.Text) = (tech.name, tech.IconUrl, tech.actualDesc);
            // Expects techs that are already upgraded, by one level each: a tech now at level 3 is
            // shown as going from 2 to 3.
            cell.prevLevelLabel.Text = LocalizedUtils.Format("等级{0}", tech.level - 1);
            cell.postLevelLabel.Text = LocalizedUtils.Format("等级{0}", tech.level);
        });
    }
}
