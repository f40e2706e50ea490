/*
 * Shows the dice count against its limit and the countdown to the next refill. A refresh tick
 * redraws the countdown alone, while a count change redraws the bar as well. The same scope and
 * node are passed on to the button, which reload sets up last.
 */
using EducationUI;

namespace TourUI;

/// <summary>The player's dice and the time until the next one, below the button that throws them.</summary>
public partial class DiceNode
{
    private EnergyBasicData dice = null!;

    public void reload(EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        dice = educationNode.mainData.tourEnergyData.basic;
        Scope.Listen(dice, it =>
        {
            it.onRefreshUpdateEvent += ShowRefill;
            it.onChangeCountEvent += reloadView;
        });
        reloadView();
        btn.reload(educationNode);
    }

    private void reloadView()
    {
        (bar.Max, bar.Value) = (dice.limitCount, dice.currentShowCount);
        bar.countLabel.Text = dice.process;
        ShowRefill();
    }

    private void ShowRefill()
    {
        // At or above the limit the countdown is hidden, though its text is still set.
        bar.titleLabel.Visible = dice.currentShowCount < dice.limitCount;
        bar.titleLabel.Text = LocalizedUtils.Format(
            "{0}后恢复{1}个骰子", DateTimeFormatter.Default2Unit.GetFormatString(dice.refreshRemainTime), dice.config.count);
    }
}
