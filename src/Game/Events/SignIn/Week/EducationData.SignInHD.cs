/*
 * Unlocks sign-in events and delivers the tracks that players buy. startSignInHD registers a sale
 * for each paid track and listens for the moments at which an event may become available. A
 * completed sale goes to paidSignInHD, which hands out the track's bonus, marks the track as
 * bought, saves and then tells the listeners. Unlocking begins an event's first run, so
 * unlockSignInHDSystem passes over events that are unlocked already.
 */
namespace Game.State;

/// <summary>The sign-in events: when they begin to count days, and the sale of their tracks.</summary>
partial class EducationData
{
    public event Action<SimpleRewardListConfig, SignInHDData, RewardTrack>? paidSignInHDSuccEvent;

    public event Action<SignInHDData>? paidSignInHDFailEvent;

    public SignInHDDataRoot? signInHDDataRoot => SignInHDDataHandler.Instance.dataRoot;

    public void saveSignInHD() => addCacheData(EduModule.SignInHD);

    /// <summary>
    /// Returns false, with nothing given or saved, if there is no event with this id.
    /// </summary>
    public bool paidSignInHD(int id, RewardTrack track = RewardTrack.Paid)
    {
        if (signInHDDataRoot?.getData(id) is not { } data)
            return false;

        var given = instantiateReward(data.BonusOf(track));
        claimReward(given, RewardChannel.SignInHD, temp: true);
        data.Buy(track);
        saveSignInHD();
        // Comes last, so that listeners find the track bought and the save requested.
        paidSignInHDSuccEvent?.Invoke(given, data, track);
        return true;
    }

    private void startSignInHD()
    {
        foreach (var data in signInHDDataRoot?.dataList ?? [])
        {
            // The first track is not for sale, so products are registered from the second track
            // on.
            foreach (var track in data.Tracks().Skip(1))
                Sell(data.ProductTypeOf(track), (_, _) => paidSignInHD(data.id, track), _ => paidSignInHDFailEvent?.Invoke(data));
        }

        // Each of these events can change what the filter in unlockSignInHDSystem tests, so each
        // one runs it again.
        Scope.Listen(hdUnlockSystemData, it => it.unlockSystemAction += _ => unlockSignInHDSystem());
        Scope.Listen(this, it =>
        {
            it.openGetSuccAction += _ => unlockSignInHDSystem();
            it.EventRenewed += _ => unlockSignInHDSystem();
        });
    }

    private void unlockSignInHDSystem()
    {
        // The test of isUnlock is essential: unlock() resets the run, so unlocking an event twice
        // would wipe the player's progress.
        foreach (var data in signInHDDataRoot?.dataList.Where(data => AreEventsUnlocked && data is { isOpen: true, isUnlock: false }) ?? [])
        {
            data.unlock();
            saveSignInHD();
        }
    }
}
