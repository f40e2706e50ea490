/*
 * Reads or deletes one entry of the module's user data; a deletion saves only if the key was
 * there.
 */
namespace Game.Data;

partial class DataHandler<T>
{
    public string? GetUserDataString(string key) => ObjectConvert.toString(GetUserData(key), null);

    public void DelUserData(string key)
    {
        if (_userData != null && _tableName != null && _userData.Remove(key))
            SaveUserData();
    }

    private void SetUserDataTableByString(string tableName, string str) => Database.setValue(tableName, str, StoreKey(encryptType));
}
