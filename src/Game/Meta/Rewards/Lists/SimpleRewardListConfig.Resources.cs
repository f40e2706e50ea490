namespace Game.Meta;

partial class SimpleRewardListConfig
{
    /// <summary>Offers show these points separately from the other rewards, beside a crown.</summary>
    public double VipPoints => Of(Resource.VIPPoint).Sum(static one => one.count);

    public IEnumerable<SimpleRewardConfig> WithoutVipPoints => rewardList.Where(static one => !Is(one, Resource.VIPPoint));

    /// <summary>The arena's score, which has a panel of its own, is not among these.</summary>
    public IEnumerable<SimpleRewardConfig> WithoutPvpScore => rewardList.Where(static one => !Is(one, Resource.PvpScore));

    public void addResource(int id, double cnt, SimpleRewardSource? source = null)
    {
        var reward = new SimpleRewardConfig(SimpleRewardType.Resource, id, cnt);
        reward.addSource(source);
        add(reward);
    }

    public void addIron(double cnt) => addResource(Resource.Iron, cnt);

    /// <summary>Adds an extra amount to each entry of this resource.</summary>
    /// <returns>False if the list has no such entry.</returns>
    public bool addExtraResourceByCount(int id, string key, double count, SimpleRewardSource? source)
    {
        var found = false;
        foreach (var one in Of(id))
        {
            one.addExtraCount(key, count, source);
            found = true;
        }

        return found;
    }

    public void addExtraResourceByRate(int id, string key, double rate, SimpleRewardSource? source)
    {
        foreach (var one in Of(id))
            one.addExtraCount(key, one.baseCount * rate, source);
    }

    /// <summary>Adds an amount to the resource's entries, or as a new entry if there is none.</summary>
    public void addResource2(int id, double cnt, string key, SimpleRewardSource? source)
    {
        if (!addExtraResourceByCount(id, key, Math.Truncate(cnt), source))
            addResource(id, cnt, source);
    }

    public void addExtraGoldByRate(string key, double rate) => addExtraResourceByRate(Resource.Gold, key, rate, null);

    private static bool Is(SimpleRewardConfig one, int resource) =>
        one.rewardType == SimpleRewardType.Resource && one.rewardId == resource;

    private IEnumerable<SimpleRewardConfig> Of(int resource) => rewardList.Where(one => Is(one, resource));
}
