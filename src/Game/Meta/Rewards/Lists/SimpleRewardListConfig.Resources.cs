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

    public void addGold(double cnt) => addResource(Resource.Gold, cnt);

    public void addGem(double cnt) => addResource(Resource.Gem, cnt);

    public void addContribution(double cnt) => addResource(Resource.Contribution, cnt);

    public void addIron(double cnt) => addResource(Resource.Iron, cnt);

    public void addInternalForce(double cnt) => addResource(Resource.InternalForce, cnt);

    public void addHonor(double cnt) => addResource(Resource.Honor, cnt);

    public void addAbility(int id, double cnt = 1) => add(new SimpleRewardConfig(SimpleRewardType.Ability, id, cnt));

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

    public void addExtraGemByRate(string key, double rate) => addExtraResourceByRate(Resource.Gem, key, rate, null);

    public void addExtraIronByRate(string key, double rate) => addExtraResourceByRate(Resource.Iron, key, rate, null);

    public void addExtraInternalForceByRate(string key, double rate) => addExtraResourceByRate(Resource.InternalForce, key, rate, null);

    public void addExtraHonorByRate(string key, double rate) => addExtraResourceByRate(Resource.Honor, key, rate, null);

    public void addExtraGoldByCount(string key, double count) => addExtraResourceByCount(Resource.Gold, key, count, null);

    public void addExtraGemByCount(string key, double count) => addExtraResourceByCount(Resource.Gem, key, count, null);

    public void addExtraContribution(string key, double count) => addExtraResourceByCount(Resource.Contribution, key, count, null);

    public void addExtraIronByCount(string key, double count) => addExtraResourceByCount(Resource.Iron, key, count, null);

    public void addExtraInternalForceByCount(string key, double count) => addExtraResourceByCount(Resource.InternalForce, key, count, null);

    public void addExtraHonorByCount(string key, double count) => addExtraResourceByCount(Resource.Honor, key, count, null);

    private static bool Is(SimpleRewardConfig one, int resource) =>
        one.rewardType == SimpleRewardType.Resource && one.rewardId == resource;

    private IEnumerable<SimpleRewardConfig> Of(int resource) => rewardList.Where(one => Is(one, resource));
}
