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
        startBook();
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
        startBWHD();
        startYWHD();
        startClan();
        startChestHD();
        startTreeHD();
        startCircleHD();
        startPopup();
        startPowerSaving();
        startDataOver();
        startQuitButton();
        startAds();
        startRewardChannel();
        startReward();
        startNT();
        startChainedGiftHD2Reward();
        startFriendMsg();
        startProp();
        startJXHL();
        startXTJTrial();
    }

    private void StopFeatures()
    {
        stopInGameDownload();
        stopXTJTrial();
        stopJXHL();
        stopProp();
        stopFriendMsg();
        stopNT();
        stopRewardChannel();
        stopChainedGiftHD2Reward();
        stopAds();
        stopQuitButton();
        stopPowerSaving();
        stopPopup();
        stopClan();
        stopYWHD();
        stopBWHD();
        stopCircleHD();
        stopTour();
        stopTreeHD();
        stopChestHD();
        stopHD();
        stopBounty();
        stopOffline();
        stopSignIn();
        stopWYBZ();
        stopBattlePass();
        stopHeart();
        stopStore();
        stopVanity();
        stopAccount();
        stopPatron();
        stopMind();
        stopBook();
        stopAutoAttack();
        stopIAP();
        stopUI();
        stopSticker();
        stopRedPoint();
        stopUnit();
        stopData();
        stopNotification();
        stopStack();
        stopBattle();
        disposeRecycler();
    }

    // TODO: shop, advertisements, growth, offline rewards, props, clan, friends, tour and events - each its own
    partial void startSticker();
    partial void startIAP();
    partial void startBook();
    partial void startMind();
    partial void startPatron();
    partial void startStore();
    partial void startVanity();
    partial void startBattlePass();
    partial void startWYBZ();
    partial void startSignIn();
    partial void startOffline();
    partial void startBounty();
    partial void startHD();
    partial void startBWHD();
    partial void startYWHD();
    partial void startClan();
    partial void startChestHD();
    partial void startTreeHD();
    partial void startCircleHD();
    partial void startAds();
    partial void startNT();
    partial void startChainedGiftHD2Reward();
    partial void startFriendMsg();
    partial void startProp();
    partial void startJXHL();
    partial void startXTJTrial();

    partial void stopXTJTrial();
    partial void stopJXHL();
    partial void stopProp();
    partial void stopFriendMsg();
    partial void stopNT();
    partial void stopChainedGiftHD2Reward();
    partial void stopAds();
    partial void stopClan();
    partial void stopYWHD();
    partial void stopBWHD();
    partial void stopCircleHD();
    partial void stopTour();
    partial void stopTreeHD();
    partial void stopChestHD();
    partial void stopHD();
    partial void stopBounty();
    partial void stopOffline();
    partial void stopSignIn();
    partial void stopWYBZ();
    partial void stopBattlePass();
    partial void stopStore();
    partial void stopVanity();
    partial void stopPatron();
    partial void stopMind();
    partial void stopBook();
    partial void stopIAP();
    partial void stopSticker();
}
