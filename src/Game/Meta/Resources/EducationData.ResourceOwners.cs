namespace Game.State;

/// <summary>
/// Resources that other features count: energies, event points, and purchases that unlock the paid part of a feature. This passes
/// them on.
/// </summary>
partial class EducationData
{
    /// <returns>False if the resource is counted like any other.</returns>
    private bool GiveElsewhere(int id, double count, bool temp)
    {
        var whole = (int)count;
        if (Energy.OfResource.TryGetValue(id, out var energy))
        {
            addEnergyCount(energy, whole, "");
            if (id == Resource.ResetEnergy)
                registerResetMessage();
            return true;
        }

        foreach (var pass in WYBZUtils.dataHandlerDict.Values)
        {
            if (id != pass.activeObj && id != pass.activeObj2)
                continue;

            if (id == pass.activeObj)
                paidWYBZ(pass.module);
            else
                paidWYBZ2(pass.module);
            return true;
        }

        switch (id)
        {
            case Resource.BPPoint: addBPCount(whole); break;
            case Resource.VIPPoint: addVipPoint(whole, temp); break;
            case Resource.BPActivateObj: paidBP(); break;
            case Resource.JoahPoint: addJoahCount(whole); break;
            case Resource.NTPoint: addNTCount(whole); break;
            case Resource.LoginBonusActivateObj: paidLoginBonus(); break;
            case Resource.JXHLPackAll: GiveJXHLPack(0); break;
            case Resource.JXHLPack1: GiveJXHLPack(2); break;
            case Resource.JXHLPack2: GiveJXHLPack(3); break;
            case Resource.JXHLPack3: GiveJXHLPack(4); break;
            case Resource.SignInActivateObj: paidSignIn(); break;
            case Resource.HDPoint8: addHD8Point(whole); break;
            case Resource.BountyActivateObj: paidBounty(); break;
            case Resource.ClanExp: addClanExp(count); break;
            case Resource.SignInHDActivateObj: paidSignInHD(1); break;
            case Resource.WeekHDPoint: addWeekHDCount(whole); break;
            case Resource.NTActivateObj:
                paidNT();
                return false; // the resource itself counts the purchases
            default:
                return GiveToEvent(id, whole);
        }

        return true;
    }

    /// <summary>Counts the points of a live event. The event names their resource in its configuration.</summary>
    private bool GiveToEvent(int id, int count)
    {
        if (LiveEvents.OfPoint(id) is not { } data)
            return false;

        AddPoints(data, count);
        return true;
    }
}
