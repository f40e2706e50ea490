namespace Game.State;

/// <summary>
/// Starts the features in a fixed order. Each has its methods in a file of its own; a start that needs another one says so there. What it starts
/// ends with the <see cref="Scope"/>.
/// </summary>
partial class EducationData
{
    private void StartFeatures()
    {
        startAll();
        startPack();
        startPlayer();
        startProperty();
        startEnergy();
        startHero();
        startChapter();
        startUnlockSystem();
        startMind();
        startPatron();
        startShop();
        startSect();
        startBreakthrough();
        startReset();
        startTraining();
        startStore();
        startDaShu();
        startGuide();
        startTask();
        startBattlePass();
        startLoginBonus();
        startTrialBonus();
        startEquipmentBonus();
        startTreasureHub();
        startWYBZ();
        startSignIn();
        startHD();
        startTickets();
        startBWHD();
        startYWHD();
        startNT();
        startJoah();
        startTrialHD();
        startSignInHD();
        startTreeHD();
        startTDSHD();
        startWeekHD();
        startRaceHD();
        startRaceHDRank();
        startSvrOrder();
        updateActiveBattleAdsCount();
        startMail();
        startVanity();
        startOpen();
        startTrial();
        startMystery();
        startHonor();
        startAccount();
        startPTT();
        startRank();
        startTrialHDRank();
        startScoreRank();
        startProp();
        startTour();
        startRecord();
        startBounty();
        startCall();
        startClan();
        startTIM();
        startEquipMerge();
        startRevive();
        startStageReward();
        startChest();
        startSticker();
        startFix();
        startIAP();
        startFriend();
        startSummerHD();
        startChainedGiftHDModule();
        startChainedGiftHD2Module();
        startBeginnersPackModule();
        startXMWC();
        startYLXX();
        startJXHL();
        startHDSetting();
        startAllByRequest();
    }

    private void UpdateFeatures(float dt)
    {
        updateIAP();
        updatePack();
        updateTask();
        updateZXSC();
        updateAutoEquipRedPoint();
        updateOpen();
        updateRank();
        UpdateClan();
        updateMystery();
        updateOffline(dt);
        updateTrialHDRank();
        updateScoreRank();
        updateFriend(dt);
        updateDeeplink(dt);
    }
}
