namespace Game.Data;

/// <summary>
/// Manages a module with player data: loads its configuration, and loads and saves the player's table. A table that can't be read is kept
/// aside, and the newest readable copy replaces it.
/// </summary>
public abstract partial class DataHandler<T> : ConfigHandler<T>, IDataHandler where T : DataHandler<T>, new()
{
    private bool loadedFromSave;

    /// <summary>The table's name on the device and in the upload pack. Null for a module without player data.</summary>
    protected string? _tableName;

    /// <summary>The player's table. Every load creates a new one.</summary>
    protected Dictionary<string, object?>? _userData;

    public Dictionary<string, object?>? userData => _userData;

    public string? tableName => _tableName;

    public Action<string, string>? packAction { get; set; }

    public virtual HandleDataType handleDataType => HandleDataType.Clr;

    public virtual EncryptType encryptType => handleDataType == HandleDataType.Clr ? EncryptType.Private : EncryptType.None;

    /// <summary>How the table was encrypted on the device before it moved to the server.</summary>
    public virtual EncryptType originEncryptType => EncryptType.Private;

    private static DatabaseManager Database => DatabaseManager.Instance;

    public virtual void LoadUserData(Dictionary<string, object?>? serverUserData, Dictionary<string, object?>? packUserData)
    {
        loadedFromSave = false;
        foreach (var (table, text) in SavedTables(serverUserData, packUserData))
        {
            try
            {
                _userData = table;
                loadedFromSave = table.Count > 0;
                OnLoadUserData();
                if (handleDataType == HandleDataType.Clr)
                    Database.KeepCopy(_tableName!);
                return;
            }
            catch (Exception error) when (BadValue.Caused(error))
            {
                BadValue.Report(_tableName!, error);
                Database.KeepAside(_tableName!, text ?? Database.Pack(table, ""));
                packUserData?.Remove(_tableName!);
            }
        }

        _userData = [];
        loadedFromSave = false;
        if (_tableName != null && handleDataType == HandleDataType.Clr)
            SaveUserData();
        OnLoadUserData();
    }

    public void ReloadUserData(Dictionary<string, object?>? serverUserData, Dictionary<string, object?>? packUserData)
    {
        CleanCacheData();
        LoadUserData(serverUserData, packUserData);
    }

    public virtual void CleanCacheData() { }

    public object? GetUserData(string key) => _userData?.GetValueOrDefault(key);

    public void SetUserData(string key, object? value, bool saveData = true)
    {
        if (_userData == null || _tableName == null)
            return;

        _userData[key] = value;
        if (saveData)
            SaveUserData();
    }

    /// <summary>Saves the player's data, on the device or in the upload pack.</summary>
    public virtual void SaveCacheData()
    {
        if (_userData == null || _tableName == null)
            return;

        // Entries that the configuration lacks are missing from the loaded data too, and would be lost if it was saved.
        if (ConfigFailed && loadedFromSave)
            Log.WarnOnce($"saving {_tableName}", $"{_tableName} is not saved, because its configuration could not be read");
        else if (handleDataType == HandleDataType.PackToSvr)
            packAction?.Invoke(_tableName, PackText(_userData));
        else
            SaveUserData();
    }

    public virtual void SaveUserData()
    {
        if (_tableName != null)
            SetUserDataBySerialize(_tableName, _userData);
    }

    /// <summary>The stored table as plain JSON text.</summary>
    public virtual string? GetUserDataTable() => _tableName == null ? null : GetUserDataTableString(_tableName, encryptType);

    /// <param name="encryptString">Plain JSON text; it is encrypted when it is stored.</param>
    public void SetUserDataTable(string encryptString)
    {
        if (_tableName != null)
            SetUserDataTableByString(_tableName, encryptString);
    }

    /// <summary>The table in the form of the upload pack.</summary>
    public virtual string GetStringByEncrptUserData() => PackText(_userData ?? []);

    public string PackText(Dictionary<string, object?> table) => Database.Pack(table, TransportKey);

    public virtual Dictionary<string, object?>? GetDictionaryByDecryptUserData(string? str) =>
        JsonParse.DeserializeObject(Database.getDecryptValue(str, TransportKey));

    public virtual void DropDB()
    {
        if (_tableName == null)
            return;

        _userData = [];
        SaveUserData();
    }

    /// <summary>Creates the module's data from <see cref="_userData"/>.</summary>
    protected virtual void OnLoadUserData() { }

    private string TransportKey => encryptType == EncryptType.Common ? CommonConfig.XXTEAGameKey : "";

    private static string? StoreKey(EncryptType eType) => eType switch
    {
        EncryptType.Common => CommonConfig.XXTEAGameKey,
        EncryptType.Private => "",
        _ => null,
    };

    /// <summary>The existing tables by precedence, each with its stored text.</summary>
    private IEnumerable<(Dictionary<string, object?> Table, string? Text)> SavedTables(
        Dictionary<string, object?>? serverUserData, Dictionary<string, object?>? packUserData)
    {
        if (_tableName == null)
            yield break;

        if (handleDataType == HandleDataType.Clr)
        {
            if (GetUserDataByDeserialize(_tableName) is { } stored)
                yield return (stored, Database.GetStored(_tableName));
            if (Database.RestoreCopy(_tableName) && GetUserDataByDeserialize(_tableName) is { } copy)
                yield return (copy, Database.GetStored(_tableName));
            yield break;
        }

        if (packUserData.stringValue(_tableName, null) is { } packed)
        {
            Log.Info($"DataHandler.packUserData.{_tableName}.json:{packed.Length}");
            if (GetDictionaryByDecryptUserData(packed) is { } table)
            {
                yield return (table, packed);
            }
            else
            {
                Database.KeepAside(_tableName, packed);
                packUserData!.Remove(_tableName);
            }
        }

        if (serverUserData.dictionaryValue(_tableName) is { Count: > 0 } served)
            yield return (new Dictionary<string, object?>(served), null);
        if (handleDataType == HandleDataType.PackToSvr && GetUserDataByDeserialize(_tableName, originEncryptType) is { Count: > 0 } local)
            yield return (local, Database.GetStored(_tableName));
    }

    private Dictionary<string, object?>? GetUserDataByDeserialize(string tableName) => GetUserDataByDeserialize(tableName, encryptType);

    /// <summary>Null without a stored table. One that can't be read is kept aside and counts as missing.</summary>
    private Dictionary<string, object?>? GetUserDataByDeserialize(string tableName, EncryptType eType)
    {
        var json = GetUserDataTableString(tableName, eType);
        // Only the length is logged: with the content of some tables, others could play in the player's name.
        Log.Info($"tableName {tableName} json: {json?.Length}");
        if (JsonParse.DeserializeObject(json) is { } table)
            return table;

        Database.MoveAside(tableName);
        return null;
    }

    private string? GetUserDataTableString(string tableName, EncryptType eType) => Database.getValue(tableName, StoreKey(eType));

    private void SetUserDataBySerialize(string tableName, Dictionary<string, object?>? userData)
    {
        var text = Database.Pack(userData ?? [], StoreKey(encryptType));
        Log.Info($"SetUserDataBySerialize.tableName:{tableName},str:{text.Length}");
        Database.setValue(tableName, text, null);
    }
}
