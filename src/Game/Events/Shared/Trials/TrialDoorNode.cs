/*
 * Lets the player into an event's trial by a ticket or by an ad. reload binds the node to a window
 * and a level; after that a new level, a new day or a change of tickets runs reloadView, and the
 * time label is refreshed by the second. Both ways go through Leave, which hands over a callback
 * that pays and then calls Enter, so nothing is paid until that callback runs. While
 * window.Touchable is false, neither button reacts.
 */
using EducationUI;

namespace HDCommonUI;

/// <summary>The entrance to the trial of an event: for a ticket, or for a tea break while the player has none.</summary>
public sealed partial class TrialDoorNode
{
    private EducationNode educationNode = null!;
    private EventWindow window = null!;
    private AdsUtils ads = null!;

    /// <summary>The level that is entered.</summary>
    public TrialData Level
    {
        get;
        set
        {
            field = value;
            reloadView();
        }
    } = null!;

    private IEventTrial Event => (IEventTrial)window.Event;

    private TrialDataRoot Trial => Event.trialDataRoot!;

    private EducationData Hub => educationNode.mainData;

    /// <summary>
    /// False too while the energy data is null, because a comparison with null is false.
    /// </summary>
    private bool HasTicket => Trial.energyBasicData?.currentShowCount >= Level.energy;

    public void reload(EducationNode educationNode, EventWindow window, TrialData level)
    {
        Scope.Renew(educationNode);
        (this.educationNode, this.window) = (educationNode, window);
        // Comes after the fields are set, because the setter runs reloadView, which reaches the
        // event through window.
        Level = level;
        enterBtn.reload(Trial);
        enterBtn.Icon = Resource.getResourceIcon(Event.energyResource);
        energyNode.reload(educationNode, Event.energyResource, Trial.config.energy);
        ads = Scope.AddAds(AdsScene.SCENE_TRIALHD, playAdsResult);
        ads.adShow();
        Scope.On(enterBtn.Clicked, onClickEnterBtn);
        Scope.On(adsBtn.Clicked, () =>
        {
            if (window.Touchable && MayEnter() && Trial.energyAddData is { hasRemainAdsCount: true })
            {
                // Blocks further taps until the ad reports back; playAdsResult lifts the block if
                // the ad fails.
                window.Touchable = false;
                ads.btnEvent();
            }
        });
        Scope.Listen(Event, it => it.resetAction += reloadView);
        Scope.Listen(Trial, it => it.energyChangeEvent += _ => reloadView());
        Scope.EverySecond(ShowTimeLeft);
    }

    private void reloadView()
    {
        enterBtn.cost = Level.energy;
        enterBtn.canStart = Level.isUnlocked;
        energyAnimLabel.Text = LocalizedUtils.Format(
            "-{0}<img src='{1}'  width=60 height=60 />入场次数", Level.energy, Resource.getResourceIcon(Event.energyResource));
        // A player who can't join sees "finish" whatever his tickets. A locked level stays on
        // "normal" even without a ticket, so the ad is offered only where it could lead in.
        status.SelectedPage = !Event.canJoin ? "finish"
            : !HasTicket && Level.isUnlocked && Trial.energyAddData is { hasRemainAdsCount: true } ? "ads" : "normal";
        if (Trial.energyAddData is { } breaks)
            adsBtn.Text = LocalizedUtils.Format("免费挑战（{0}/{1}）", breaks.remainAdsCount, breaks.config.adsCount);
    }

    private void ShowTimeLeft()
    {
        var seconds = Event.openData?.remainTime ?? 0;
        // Shows whichever limit bites first: with 3 days of entry left, an event ending in 2.5
        // days shows its own time, and one ending in 5 days shows the 3 days.
        timeLabel.Text = Event.remainDay == 0 || seconds < Event.remainDay * IC.OneDay
            ? LocalizedUtils.Format("活动剩余时间：{0}", DateTimeFormatter.Default2Unit.GetFormatString(seconds))
            : LocalizedUtils.Format("副本剩余可参与天数：{0}天", Event.remainDay);
    }

    private bool MayEnter() => Level.isUnlocked && !educationNode.checkRewardChannelFobbiden(Trial.channel);

    private void onClickEnterBtn()
    {
        if (!window.Touchable || !MayEnter())
            return;

        if (!HasTicket)
        {
            educationNode.ResourceNotEnough(Event.energyResource);
            return;
        }

        Leave(() => clickAni.Play(() =>
        {
            Hub.costEnergy(Trial.config.energy, Level.energy);
            Enter();
        }));
    }

    private void playAdsResult(bool result)
    {
        if (!result)
        {
            window.Touchable = true;
            return;
        }

        ads.Keep(); // he may still go back
        Leave(() =>
        {
            ads.Use();
            Hub.addAdsCountByEnergyData(Trial.energyData!);
            Enter();
        });
    }

    private void Leave(Action payAndGo) => educationNode.LeaveForTrial(Level, window, payAndGo);

    /// <summary>Starts the trial, in the frame in which it is paid. The battle closes the window when the run begins.</summary>
    private void Enter()
    {
        // Adds to the day count only on the first entry of a day, so further runs on the same day
        // cost no extra day.
        Hub.CountEventDay(Event);
        educationNode.EnterTrial(Level);
    }
}
