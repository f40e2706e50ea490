namespace Game.Modes;

/// <summary>The offers between the waves of a run. They are set for the whole trial, and can be replaced for a single level.</summary>
internal sealed record TrialChoices(
    TrialBookSelectConfig BookSelect, TrialBuffSelectConfig BuffSelect, TrialRoguelikeConfig Roguelike,
    TrialAbilitySelectConfig AbilitySelect)
{
    public static readonly TrialChoices None = new(new(), new(), new(), new());

    public static TrialChoices Read(Dictionary<string, object?>? parameters)
    {
        return new(
            Section("bookSelect", None.BookSelect), Section("buffSelect", None.BuffSelect), Section("roguelike", None.Roguelike),
            Section("abilitySelect", None.AbilitySelect));

        T Section<T>(string key, T absent) where T : NSObject, new() =>
            parameters.containsKey(key) ? parameters.objectValueByDict<T>(key) : absent;
    }

    /// <summary>These, completed with the trial's values for each missing section.</summary>
    public TrialChoices Over(TrialChoices root) => new(
        BookSelect == None.BookSelect ? root.BookSelect : BookSelect,
        BuffSelect == None.BuffSelect ? root.BuffSelect : BuffSelect,
        Roguelike == None.Roguelike ? root.Roguelike : Roguelike,
        AbilitySelect == None.AbilitySelect ? root.AbilitySelect : AbilitySelect);
}
