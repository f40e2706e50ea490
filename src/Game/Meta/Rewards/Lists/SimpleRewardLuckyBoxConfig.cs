using System.Text;

namespace Game.Meta;

/// <summary>A box that gives one resource. The amount grows with the player's stage and may have a random factor.</summary>
public sealed partial class SimpleRewardLuckyBoxConfig : NSObject
{
    private const string Highlight = "[color=#FF6600]{0}[/color]";

    private double factor = 1;

    public int rewardType { get; private set; } = SimpleRewardType.Resource;

    /// <summary>The id of the resource.</summary>
    public int rewardId { get; private set; } = -1;

    /// <summary>The amount by stage.</summary>
    public LevelCountListObject stage { get; private set; } = new();

    /// <summary>The ranges of the random factor; empty for a fixed amount.</summary>
    [Read] public List<SimpleRewardLuckBoxRateConfig> rate { get; private set; } = [];

    public ObjectConfig? rewardObjectConfig { get; private set; }

    [Read] public string? url { get; private set; }

    /// <summary>The number of boxes in one reward.</summary>
    [Read] public int count { get; private set; } = 1;

    /// <summary>The mode whose stage counts; null for the main stages.</summary>
    [Read] public string? module { get; private set; }

    /// <summary>Whether the reward shows the number of boxes instead of the amount inside.</summary>
    [Read] public bool showPackageCount { get; private set; } = true;

    public string? showUrl => string.IsNullOrEmpty(url) ? rewardObjectConfig?.ShowUrl : url;

    private string Title => LocalizedUtils.StringForKey(rewardObjectConfig?.Title);

    public override void initializeByParameters(Dictionary<string, object?>? parameters)
    {
        SetType(parameters.stringValue("type", "")!);
        stage = new LevelCountListObject(parameters.listValue("stage"));
    }

    public void initializeByProtoConfig(ProtobufLuckyBoxConfig luckyBoxConfig)
    {
        SetType(luckyBoxConfig.Type);
        var times = luckyBoxConfig.HasMultiplier ? luckyBoxConfig.Multiplier : 1;
        stage = new LevelCountListObject(
        [
            .. luckyBoxConfig.Stage.Select(
                object? (band) => new Dictionary<string, object?> { ["lv"] = band.Lv, ["cnt"] = times * band.Cnt }),
        ]);
        url = luckyBoxConfig.Url;
        rate = [.. luckyBoxConfig.Rate.Select(static band => new SimpleRewardLuckBoxRateConfig(band))];
        count = 1;
        module = luckyBoxConfig.Module;
        showPackageCount = luckyBoxConfig is { HasShowPackageCount: true, ShowPackageCount: true };
    }

    public double getCount(int stage) => this.stage.getCount(stage) * factor;

    /// <summary>A box that holds so many times as much.</summary>
    public SimpleRewardLuckyBoxConfig Times(double factor)
    {
        var box = (SimpleRewardLuckyBoxConfig)shallowCopy();
        box.factor *= factor;
        return box;
    }

    /// <summary>Opens one box.</summary>
    public SimpleRewardConfig getReward(int stage)
    {
        var factor = rate.getRandomOneByWeight() is { } band ? FC.GetRandom(band.min, band.max) : 1;
        return new SimpleRewardConfig(rewardType, rewardId, getCount(stage) * factor);
    }

    public string getName(int stage) => Amounts(getCount(stage)) + Title;

    public string getDesc(int stage)
    {
        var amount = getCount(stage);
        if (rate.Count == 0)
            return LocalizedUtils.StringForKey("获得") + ObjectConvert.toMPLString(amount) + Title + "\n";

        var all = rate.Sum(static band => band.weight);
        var text = new StringBuilder();
        foreach (var band in rate)
        {
            var chance = string.Format(Highlight, string.Format("{0:0}%", all == 0 ? 100f / rate.Count : band.weight * 100f / all));
            var (least, most) = (ObjectConvert.toMPString(amount * band.min), ObjectConvert.toMPString(amount * band.max));
            text.Append(band.min == band.max
                ? LocalizedUtils.Format("{0}概率获得{1}", chance, most)
                : LocalizedUtils.Format("{0}概率获得{1}-{2}", chance, least, most));
            text.Append(Title).Append('\n');
        }

        return text.ToString();
    }

    public string getDesc1() => LocalizedUtils.Format(
        "关卡{0}越高，{1}数量越多", string.Format(Highlight, LocalizedUtils.StringForKey("最佳进度")), string.Format(Highlight, Title));

    public string getTitle() => LocalizedUtils.StringForKey(rate.Count > 0 ? "当前抽取概率" : "当前获得");

    /// <summary>A list of the amounts by stage, with the player's own range highlighted.</summary>
    public string getTips(int stage)
    {
        var text = new StringBuilder();
        var bands = this.stage.objs.ToArray;
        foreach (var band in bands)
        {
            var first = band.beginLevel + 1;
            var isLast = band == bands[^1];
            var line = isLast
                ? LocalizedUtils.Format("{0}关以上获得{1}", first, getName(band.endLevel))
                : LocalizedUtils.Format("{0}-{1}关获得{2}", first, band.endLevel, getName(band.endLevel));
            text.Append(first <= stage && stage <= band.endLevel ? string.Format(Highlight, line) : line);
            if (!isLast)
                text.Append('\n');
        }

        return text.ToString();
    }

    private string Amounts(double amount) => rate.Count == 0
        ? ObjectConvert.toMPLString(amount)
        : ObjectConvert.toMPString(amount * rate.Min(static band => band.min)) + "-" +
          ObjectConvert.toMPString(amount * rate.Max(static band => band.max));

    private void SetType(string key)
    {
        rewardId = Resource.Ids.GetValueOrDefault(key, -1);
        rewardObjectConfig = ObjectDataHandler.Instance.GetObjectConfig(key);
    }
}
