using Google.Protobuf.Collections;

namespace Game.Events;

/// <summary>A bag that the nodes of the path draw their prizes from.</summary>
public abstract class LotteryPoolConfig : NSConfigObject
{
    public interface IFields
    {
        string Rule { get; }
    }

    public bool isSequenceDraw => Rule == "sequence";

    public bool isRandomDraw => Rule == "random";

    public Dictionary<int, LotteryOfferConfig> Offers { get; } = [];

    /// <summary>
    /// The prizes of the bag with their chances. All entries are equally likely; equal prizes are counted together.
    /// </summary>
    public virtual IEnumerable<LotteryRate> Rates => Offers.Values.GroupBy(static offer => offer.reward.FirstOrDefault() switch
    {
        null => offer.reward.rewardDesc,
        { IsOfSharedBox: false, luckyBox: { } box } => $"luckyBox:{box.rewardId}",
        var first => $"{first.rewardType}:{first.rewardId}:{first.count}",
    }).Select(same => new LotteryRate(same.First().reward, (double)same.Count() / Offers.Count));

    private string Rule => ((IFields)this).Rule;

    public abstract void reload(int id);

    protected void Reload<TOffer>(int id, MapField<int, TOffer> offers, string lottery) where TOffer : LotteryOfferConfig
    {
        this.id = id;
        if (!isSequenceDraw && !isRandomDraw)
            Log.Error($"{lottery}: Invalid pool rule: {Rule}");
        Offers.Clear();
        foreach (var (key, offer) in offers)
        {
            offer.reload(key);
            Offers[key] = offer;
        }
    }
}

/// <param name="Chance">From 0 to 1.</param>
public sealed record LotteryRate(SimpleRewardListConfig Reward, double Chance)
{
    /// <summary>The chance as it is shown to the player.</summary>
    public string Text { get; init; } = $"{Chance * 100:0.#}%";
}

/// <summary>A prize in one of these bags.</summary>
public abstract class LotteryOfferConfig : NSConfigObject
{
    public interface IFields
    {
        bool HasCount { get; }
        int Count { get; }
        int ResetOpenId { get; }
        ProtobufRewardListConfig ProtoReward { get; }
        string Name { get; }
    }

    public SimpleRewardListConfig reward { get; private set; } = [];

    /// <summary>How often the prize may be offered; -1 for no limit.</summary>
    public int count => Fields.HasCount ? Fields.Count : -1;

    /// <summary>The id of the time window with whose periods the prize may be offered again; 0 for none.</summary>
    public int resetOfferCountOpenId => Fields.ResetOpenId;

    private IFields Fields => (IFields)this;

    public void reload(int id)
    {
        this.id = id;
        reward = Fields.ProtoReward.ToRewards().Named(Fields.Name);
    }
}
