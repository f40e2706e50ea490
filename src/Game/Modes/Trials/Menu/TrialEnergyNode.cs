using EducationUI;

namespace TrialUI;

/// <summary>The player's tickets, with the time until the next one.</summary>
public partial class TrialEnergyNode
{
    public EnergyBasicData? energyBasicData { get; private set; }

    /// <param name="resourceType">Provides the icon.</param>
    public void reload(EducationNode educationNode, int resourceType, int energyId)
    {
        Scope.Renew(educationNode);
        energyBasicData = educationNode.mainData.energyBasicData(energyId);
        iconNode.Url = Resource.getResourceIcon(resourceType);
        Scope.Listen(energyBasicData, it =>
        {
            it.onRefreshUpdateEvent += updateEnergyLabel;
            it.onChangeCountEvent += updateEnergyLabel;
        });
        updateEnergyLabel();
    }

    private void updateEnergyLabel()
    {
        if (energyBasicData is not { } energy)
            return;

        energyLabel.Text = energy.process;
        showTimeLabel.SelectedIndex = energy.currentShowCount < energy.limitCount ? 1 : 0;
        energyTimeLabel.Text = DateTimeFormatter.ClockHour.GetFormatString(energy.refreshRemainTime);
    }
}
