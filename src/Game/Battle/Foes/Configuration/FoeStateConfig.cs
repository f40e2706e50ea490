/*
 * Lays randomly drawn variants over a state's raw settings and hands out the resulting objects.
 * initialize keeps the raw values and the variant list, then getProbilityConfig draws a bit mask
 * and looks it up in the cache. MakeForm builds the settings for a mask that hasn't come up
 * before. Later draws of that mask get the same object, so a change to it would show in them too.
 */
namespace Game.Battle;

/// <summary>Settings of a state that can take random variants, each time that it is entered.</summary>
public class FoeStateConfig : NSConfigObject
{
    private Dictionary<string, object?>? rawData;
    private Dictionary<int, FoeStateConfig>? cachedConfig;
    private bool hadInit;

    /// <summary>The variants; null for a state without any.</summary>
    public List<FoeStateProbabilityConfig>? probilityList { get; private set; }

    public FoeStateProbabilityType probilityType { get; private set; }

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        // A form made by MakeForm is a copy with hadInit already set. Its merged values go through
        // the base call, but the variants aren't parsed again.
        if (hadInit)
            return;

        hadInit = true;
        probilityList = parameters?.GetValueOrDefault("probability") switch
        {
            Dictionary<string, object?> => [parameters.objectValue<FoeStateProbabilityConfig>("probability")],
            List<object?> => parameters.objectListValue<FoeStateProbabilityConfig>("probability"),
            _ => null,
        };
        if (probilityList == null)
            return;

        probilityType = (FoeStateProbabilityType)parameters.intValue("probilityType");
        rawData = parameters;
        // Mask 0 means that no variant was drawn, so these settings serve unchanged.
        cachedConfig = new() { [0] = this };
    }

    /// <summary>These settings, and those that each single variant makes of them.</summary>
    public IEnumerable<FoeStateConfig> SingleForms() =>
        Enumerable.Range(0, probilityList?.Count ?? 0).Select(index => MakeForm(1 << index)).Prepend(this);

    /// <summary>Draws the variants that count this time, and returns the settings with them.</summary>
    public FoeStateConfig getProbilityConfig()
    {
        if (probilityList == null || cachedConfig == null)
            return this;

        var mask = Draw(probilityList);
        if (!cachedConfig.TryGetValue(mask, out var form))
            cachedConfig[mask] = form = MakeForm(mask);
        return form;
    }

    /// <returns>A mask with bit n for variant n.</returns>
    private int Draw(List<FoeStateProbabilityConfig> forms)
    {
        var mask = 0;
        if (probilityType == FoeStateProbabilityType.Mutex)
        {
            // One number is spent against the rates in turn. With rates 0.2 and 0.3, a draw of 0.4
            // fails the first, drops to 0.2 and picks variant 1, mask 2; a draw of 0.6 picks none.
            var drawn = FloatConvert.toCCRandom01(1);
            for (var i = 0; i < forms.Count; i++)
            {
                if (drawn < forms[i].rate)
                    return 1 << i;
                drawn -= forms[i].rate;
            }
        }
        else if (probilityType == FoeStateProbabilityType.Independent)
        {
            for (var i = 0; i < forms.Count; i++)
            {
                if (FloatConvert.toCCRandom01(1) < forms[i].rate)
                    mask |= 1 << i;
            }
        }

        return mask;
    }

    private FoeStateConfig MakeForm(int mask)
    {
        var data = new Dictionary<string, object?>(rawData!);
        for (var i = 0; i < probilityList!.Count; i++)
        {
            if ((mask & 1 << i) == 0)
                continue;
            // Where two drawn variants set the same key, the later one in the list wins.
            foreach (var (key, value) in probilityList[i].data ?? [])
                data[key] = value;
        }

        var form = (FoeStateConfig)shallowCopy();
        form.initialize(data);
        return form;
    }
}
