namespace Game.Battle;

/// <summary>
/// The unit's battle properties. Its data row, the player's growth, equipment, skills and buffs each set their contribution under
/// a key of their own; the result is what counts.
/// </summary>
public partial class HealthUnit
{
    private static readonly string[] HealthUnitPropertyObjs = [BattleProperty.SpeedRate];

    /// <summary>
    /// Raised when a property has changed: with its name, the property, and whether only its extra rate has changed.
    /// </summary>
    public event Action<string, BattlePropertyObject, bool>? changePropertyEvent;

    /// <summary>Raised when a property's display should be updated.</summary>
    public event Action<string>? changePropertyUIEvent;

    /// <summary>The names of the properties that this class of units has. All others keep the data row's value.</summary>
    public virtual IReadOnlyList<string> propertyObjs => HealthUnitPropertyObjs;

    public Dictionary<string, BattlePropertyObject> properties { get; private set; } = null!;

    /// <summary>Whether contributions that the player has earned over time count.</summary>
    public bool isNormalProperty { get; private set; }

    public BoolObject canBeAttackObj { get; private set; } = null!;

    /// <summary>Whether searches for targets find the unit.</summary>
    public BoolObject canBeFindObj { get; private set; } = null!;

    public BoolObject canBeAttackByNormalObj { get; private set; } = null!;

    public double getProperty(string key) =>
        properties.TryGetValue(key, out var property) ? property.result : BattleProperty.GetConfig(key).baseValue;

    public float getFloatProperty(string key) => (float)getProperty(key);

    public int getIntProperty(string key) => (int)getProperty(key);

    public double getPropertyBySource(string key, BattlePropertySource source = BattlePropertySource.Normal) =>
        properties.TryGetValue(key, out var property) ? property.get(source) : BattleProperty.GetConfig(key).baseValue;

    public void setPropertyBaseValue(string key, double baseValue = 0, BattlePropertySource source = BattlePropertySource.Normal)
    {
        if (Find(key) is not { } property)
            return;

        property.setBaseValue(baseValue, source);
        changePropertyEvent?.Invoke(key, property, false);
    }

    /// <param name="subKey">The contribution's key.</param>
    /// <param name="byAdd">Whether to add to the contribution instead of replacing it.</param>
    public void setPropertyValue(string key, string subKey, double value, bool byAdd = false, BattlePropertySource source = BattlePropertySource.Normal)
    {
        if (Find(key) is not { } property)
            return;

        property.set(subKey, value, byAdd, source);
        changePropertyEvent?.Invoke(key, property, false);
    }

    public void setPropertyExtraRate(string key, string subKey, double value, bool byAdd = false)
    {
        if (Find(key) is not { } property)
            return;

        property.setExtraRate(subKey, value, byAdd);
        changePropertyEvent?.Invoke(key, property, true);
    }

    public void removeProperty(string key, string subKey, BattlePropertySource source = BattlePropertySource.Normal)
    {
        if (Find(key) is not { } property)
            return;

        property.remove(subKey, source);
        changePropertyEvent?.Invoke(key, property, false);
    }

    /// <summary>Changes the unit's speed at once.</summary>
    public void changeSpeedObj(string subKey, double rate, bool byAdd = false, BattlePropertySource source = BattlePropertySource.Normal)
    {
        setPropertyValue(BattleProperty.SpeedRate, subKey, rate, byAdd, source);
        refreshLinearVelocity();
    }

    public void changePropertyToNormal()
    {
        if (isNormalProperty)
            return;

        isNormalProperty = true;
        ChangeAll(static property => property.changeToNormal());
    }

    /// <summary>Ignores contributions that the player has earned over time.</summary>
    public void changePropertyToNoEducation()
    {
        if (!isNormalProperty)
            return;

        isNormalProperty = false;
        ChangeAll(static property => property.changeToNoEducation());
    }

    public void changePropertyUI(string key) => changePropertyUIEvent?.Invoke(key);

    public virtual void prepareProperty()
    {
        canBeAttackObj = new BoolObject();
        canBeFindObj = new BoolObject();
        canBeAttackByNormalObj = new BoolObject();
        properties = [];
        foreach (var key in propertyObjs)
            properties[key] = new BattlePropertyObject(key);
        isNormalProperty = true;
    }

    public virtual void startProperty()
    {
        ForgetVotes();
        hiddenCount = 0;
        hideUICount = 0;
    }

    public virtual void stopProperty()
    {
        ForgetVotes();
        properties.Clear();
        changePropertyEvent = null;
    }

    private BattlePropertyObject? Find(string key)
    {
        var property = properties.GetValueOrDefault(key);
        // When the unit leaves the field, its skills remove contributions from properties that are gone already.
        if (property == null && properties.Count > 0)
            Log.Warning($"不存在的属性:{key}");
        return property;
    }

    private void ForgetVotes()
    {
        canBeAttackObj.clear();
        canBeFindObj.clear();
        canBeAttackByNormalObj.clear();
    }

    private void ChangeAll(Action<BattlePropertyObject> change)
    {
        foreach (var (key, property) in properties)
        {
            change(property);
            changePropertyEvent?.Invoke(key, property, false);
        }
    }
}
