namespace EducationUI;

/// <summary>
/// Starts the features of the main screen in their order. A feature may use those before it: all of them use <see cref="mainData"/>, units use
/// the battlefield. Each has its methods in a file of its own, and ends with the screen's scope; only the battle and the data end after it.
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
        startStack();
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
        startReceipts();
        startNT();
        startJoah();
        startChainedGiftHD2Reward();
        startFriendMsg();
        startProp();
        startJXHL();
    }

    private void StopFeatures()
    {
        stopUnit();
        stopData();
        stopStack();
        stopBattle();
        disposeRecycler();
    }
}
