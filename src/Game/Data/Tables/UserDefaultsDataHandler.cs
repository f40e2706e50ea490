namespace Game.Data;

/// <summary>Keeps <see cref="UserDefaults"/> on the device. They are there as soon as anybody asks.</summary>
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
