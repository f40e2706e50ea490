namespace EducationUI;

/// <summary>
/// What belongs to the main screen, in the order in which it begins and ends. Later features may use those before them: all of them
/// <see cref="mainData"/>, units the battle's field. Each has its methods in a file of its own.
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
}
