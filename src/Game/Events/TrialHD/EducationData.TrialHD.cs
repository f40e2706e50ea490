/*
 * Starts the ranked trial events: startTrialHD binds them to their trials, refreshes their reward
 * status, then listens for renewals in order to sell out goods the player already owns.
 */
namespace Game.State;

/// <summary>The events with a ranked trial.</summary>
partial class EducationData
{
    public TrialHDDataRoot? trialHDDataRoot => TrialHDDataHandler.Instance.dataRoot;

    public void addTrialHDCount(int count, TrialHDData data) => AddPoints(data, count);

    private void startTrialHD()
    {
        var events = trialHDDataRoot?.dataList ?? [];
        BindToTrials(events);
        events.ForEach(static data => data.updateRewardViewStatus());
        Scope.Listen(this, it => it.EventRenewed += renewed => (renewed as TrialHDData)?.SellOutWhatHeOwns(this));
    }
}
