namespace Game.State;

/// <summary>
/// The features in the order in which they begin and end. Those that are declared below are still owed. A feature that is built
/// deletes its lines there and has plain private methods in its own file, so that the compiler demands them.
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
        startKFQD();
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

    private void StopFeatures()
    {
        stopJXHL();
        stopIAP();
        stopRevive();
        stopTIM();
        stopAccount();
        stopTour();
        stopHouse();
        stopRecord();
        stopProp();
        stopHonor();
        stopEnergy();
        stopMystery();
        stopTrial();
        stopProperty();
        stopTask();
        stopGuide();
        stopTraining();
        stopReset();
        stopBreakthrough();
        stopShop();
        stopUnlockSystem();
        stopChapter();
        stopResource();
        stopPlayer();
        stopPack();
        stopAll();
    }

    private void UpdateFeatures(float dt)
    {
        updateIAP(dt);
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

    partial void startJXHL(); // TODO: JXHL

    partial void stopJXHL(); // TODO: JXHL

}
