namespace EducationUI;

/// <summary>
/// What belongs to the main screen, in the order in which it begins and ends. Later features may use those before them: all of them
/// <see cref="mainData"/>, units the battle's field. A feature implements its own two in a file of its own; until then they cost nothing.
/// </summary>
public partial class EducationNode
{
    private void StartFeatures()
    {
        initRecycler();
        startData();
        startRedPoint();
        startSticker();
        startUI();
        startButton();
        startBattle();
        startUnit();
        startIAP();
        startAutoAttack();
        startMind();
        startPatron();
        startStore();
        startVanity();
        startAccount();
        startHeart();
        startBattlePass();
        startWYBZ();
        startSignIn();
        startOffline();
        startBounty();
        startHD();
        startClan();
        startPopup();
        startPowerSaving();
        startDataOver();
        startQuitButton();
        startAds();
        startRewardChannel();
        startReward();
        startNT();
        startJoah();
        startChainedGiftHD2Reward();
        startFriendMsg();
        startProp();
        startJXHL();
    }

    private void StopFeatures()
    {
        stopInGameDownload();
        stopJXHL();
        stopProp();
        stopFriendMsg();
        stopRewardChannel();
        stopPowerSaving();
        stopTour();
        stopHeart();
        stopStore();
        stopAccount();
        stopPatron();
        stopAutoAttack();
        stopUI();
        stopRedPoint();
        stopUnit();
        stopData();
        stopNotification();
        stopStack();
        stopBattle();
        disposeRecycler();
    }

    // TODO: shop and events - each its own
    partial void startJXHL(); // TODO: JXHL

    partial void stopJXHL(); // TODO: JXHL
}
