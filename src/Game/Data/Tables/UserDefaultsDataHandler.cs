namespace Game.Data;

/// <summary>Stores the <see cref="UserDefaults"/>. They are loaded when they are first needed.</summary>
internal sealed class UserDefaultsDataHandler : DataHandler<UserDefaultsDataHandler>
{
    public override EncryptType encryptType => EncryptType.None;

    protected override void OnInit()
    {
        _configRelativeURL = null;
        _tableName = "userDefaults";
        ReloadUserData(null, null);
    }
}
