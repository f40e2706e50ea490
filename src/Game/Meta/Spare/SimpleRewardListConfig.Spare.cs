/*
 * Fills a reward list through one short method per resource. The plain methods add an amount of
 * their own, while the extra ones name a bonus with a key and pass null as the last argument. All
 * of them end in the same few general methods, so a change of behaviour belongs there and not
 * here.
 */
namespace Game.Meta;

partial class SimpleRewardListConfig
{
    public void addLuckyBox(ProtobufLuckyBoxConfig luckyBoxConfig)
    {
        // Filled from the box before it is added, so that add gets a complete reward.
        var reward = new SimpleRewardConfig();
        reward.initializeByProtoConfig(luckyBoxConfig);
        add(reward);
    }

    /// <summary>
    /// Takes the chosen reward out of the list, so later calls draw from what is left.
    /// </summary>
    public SimpleRewardConfig? getRandomOneByRemove() => rewardList.getRandomOneByRemove();

    public void addGold(double cnt) => addResource(Resource.Gold, cnt);

    public void addGem(double cnt) => addResource(Resource.Gem, cnt);

    public void addContribution(double cnt) => addResource(Resource.Contribution, cnt);

    public void addInternalForce(double cnt) => addResource(Resource.InternalForce, cnt);

    public void addHonor(double cnt) => addResource(Resource.Honor, cnt);

    public void addAbility(int id, double cnt = 1) => add(new SimpleRewardConfig(SimpleRewardType.Ability, id, cnt));

    /// <summary>
    /// The ByRate methods take the bonus as a rate, the ByCount methods as a fixed amount.
    /// </summary>
    public void addExtraGemByRate(string key, double rate) => addExtraResourceByRate(Resource.Gem, key, rate, null);

    public void addExtraIronByRate(string key, double rate) => addExtraResourceByRate(Resource.Iron, key, rate, null);

    public void addExtraInternalForceByRate(string key, double rate) => addExtraResourceByRate(Resource.InternalForce, key, rate, null);

    public void addExtraHonorByRate(string key, double rate) => addExtraResourceByRate(Resource.Honor, key, rate, null);

    public void addExtraGoldByCount(string key, double count) => addExtraResourceByCount(Resource.Gold, key, count, null);

    public void addExtraGemByCount(string key, double count) => addExtraResourceByCount(Resource.Gem, key, count, null);

    /// <summary>
    /// Takes a fixed amount like the ByCount methods, though its name doesn't say so.
    /// </summary>
    public void addExtraContribution(string key, double count) => addExtraResourceByCount(Resource.Contribution, key, count, null);

    public void addExtraIronByCount(string key, double count) => addExtraResourceByCount(Resource.Iron, key, count, null);

    public void addExtraInternalForceByCount(string key, double count) => addExtraResourceByCount(Resource.InternalForce, key, count, null);

    public void addExtraHonorByCount(string key, double count) => addExtraResourceByCount(Resource.Honor, key, count, null);
}
