using EducationUI;

namespace TrainingUI;

/// <summary>Shows the count of an energy, and the time until the next point.</summary>
public partial class ResetEnergyNode
{
    /// <summary>For this many seconds after a touch, the time stays visible.</summary>
    private const float showDelay = 10;

    private EnergyBasicData energy = null!;
    private bool hadClickEffect;

    private bool IsFilling => energy.currentShowCount < energy.limitCount;

    /// <param name="hadClickEffect">Whether the time is only visible after a touch.</param>
    public void reload(EducationNode educationNode, EnergyData energyData, bool hadClickEffect)
    {
        Scope.Renew(educationNode);
        energy = energyData.basic;
        this.hadClickEffect = hadClickEffect;
        iconNode.Url = energyData.id == Energy.Normal ? "ui://CommonUI/BreakthroughEnergy" : "ui://CommonUI/ResetEnergy";
        Scope.Listen(energy, it =>
        {
            it.onRefreshUpdateEvent += ShowTime;
            it.onChangeCountEvent += ShowCount;
        });
        if (hadClickEffect)
            TouchBegan.Add(ShowTimeForAWhile);
        ShowCount();
    }

    private void ShowCount()
    {
        energyLabel.Text = energy.process;
        ShowTime();
    }

    private void ShowTime()
    {
        if (!hadClickEffect)
            showTimeLabel.SelectedIndex = IsFilling ? 1 : 0;
        energyTimeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(energy.refreshRemainTime);
    }

    private void ShowTimeForAWhile()
    {
        if (!IsFilling)
            return;

        showTimeLabel.SelectedIndex = 1;
        Scope.Fresh("time").After(showDelay, () => showTimeLabel.SelectedIndex = 0);
    }
}
