using System.Buffers;
using System.Buffers.Text;
using Engine;
using Game.Core;
using Game.Data;
using Game.Net;

namespace Server;

/// <summary>Loading and saving the game.</summary>
internal sealed class SaveCalls(ServerDatabase database, Sessions sessions, SaveStore saves, Profiles profiles, GameTables tables, SharedWork sharedWork)
    : IServerFeature
{
    /// <summary>The only table that the server writes itself.</summary>
    private const string Orders = "svrOrder";

    private static readonly string KeySource = Settings.Text("playerKeySource");

    /// <summary>Some KB can hold 8 MB of JSON, so only a few uploads are unpacked at a time.</summary>
    private readonly SemaphoreSlim uploads = new(16);

    public void AddTo(CallBook calls)
    {
        calls.Add<UserGetReq, UserGetResp>("user/get", Get);
        calls.Add<UserGetReq, UserGetResp>("cloud/user/get", (_, _) => new UserGetResp { Data = new UserGetModel { Json = "{}" } });
        // These tables belong to the device. One contains a password, and nothing ever reads them here, so they are not stored.
        calls.Add<UserSetReq, UserSetResp>("user/set", (_, _) => new UserSetResp());
        calls.Add<SaveUpload, PackUpdateResp>("pack/update", async (call, request) =>
        {
            await uploads.WaitAsync();
            try
            {
                return await Update(call, request);
            }
            finally
            {
                uploads.Release();
            }
        });
        calls.Add<TrialSetReq, TrialSetResp>("trial/set", SetTrials);
    }

    private UserGetResp Get(Call call, UserGetReq request)
    {
        // With any verdict but "no save yet", the game would start without the save and overwrite it with its next upload.
        if (call.Session is not { Replaced: false } session)
            throw new UnauthorizedAccessException("a saved game was asked for without a session");

        var (document, version) = database.Read(connection => (saves.Document(connection, session.User), saves.WrittenBy(connection, session.User)));
        if (document == null)
            throw new Refusal(AccountRules.NoSave);
        // The player has updated the game on another machine. Here it would drop what it doesn't know of his save.
        if (VersionUtils.CompareAppVersionMore(call.Header.Version, version))
            throw new Refusal(-1, "存档来自更新的游戏版本，请先更新游戏。");

        return new UserGetResp { Data = new UserGetModel { Json = document } };
    }

    private async Task<PackUpdateResp> Update(Call call, SaveUpload request)
    {
        var user = call.User;
        var query = request.Data ?? new SaveTables();
        var key = Signature.Of(KeySource, user.Select(letter => letter.ToString()));
        var packed = new Dictionary<string, byte[]>();
        var read = new Dictionary<string, byte[]>(); // the JSON of those that the server itself reads; all together may be too large for the memory
        foreach (var (name, value) in query.Datas)
        {
            if (name == "gzip")
                continue;

            if (name == Orders || !tables.AreSaved(name) || Read(value.Span, key) is not var (table, json))
                throw Refuse(name);

            packed[name] = table;
            if (name == SharedWork.Table || Profiles.Reads(name))
                read[name] = json;
        }

        if (!double.IsFinite(query.Timestamp))
            throw new Refusal(-1);

        await database.Write(connection =>
        {
            if (!Sessions.IsNews(connection, call.Session!, query.Number))
                return false;

            saves.Save(connection, user, packed, query.Timestamp, call.Seconds, call.Header.Version);
            profiles.Update(connection, user, read);
            sharedWork.Update(connection, user, read);
            sessions.SaveActivity(connection);
            return true;
        });
        var answer = new PackModel();
        if (read.ContainsKey(SharedWork.Table))
            answer.BwhdModels.Add(await sharedWork.Models(call.Now));
        return new PackUpdateResp { Data = answer };

        static Refusal Refuse(string table)
        {
            Log.Warning($"an upload was refused: its table '{(table.Length > 40 ? table[..40] : table)}' is damaged or unknown");
            return new Refusal(-1);
        }
    }

    /// <summary>The table as gzipped and as plain JSON; null if it can't be decrypted with the player's key.</summary>
    private static (byte[] Packed, byte[] Json)? Read(ReadOnlySpan<byte> value, string key)
    {
        var borrowed = ArrayPool<byte>.Shared.Rent(Base64.GetMaxDecodedFromUtf8Length(value.Length));
        try
        {
            if (Base64.DecodeFromUtf8(value, borrowed, out _, out var length) != OperationStatus.Done || XXTEA.DecryptInPlace(borrowed.AsSpan(0, length), key) is not { } text
                || Base64.DecodeFromUtf8InPlace(borrowed.AsSpan(0, text), out length) != OperationStatus.Done)
                return null;

            var packed = borrowed[..length];
            return SaveStore.Unpack(packed) is { } json && SaveStore.IsObject(json) ? (packed, json) : null;
        }
        finally
        {
            ArrayPool<byte>.Shared.Return(borrowed);
        }
    }

    private Task<TrialSetResp> SetTrials(Call call, TrialSetReq request)
    {
        var user = call.User;
        return database.Write(connection =>
        {
            connection.Run("DELETE FROM trials WHERE user = ?1", user);
            foreach (var (module, trial) in request.Datas.Where(found => IsPossible(found.Key, found.Value, call.Seconds)))
            {
                connection.Run(
                    "INSERT INTO trials (user, module, begins, ends, weaponType, equipment) VALUES (?1, ?2, ?3, ?4, ?5, ?6)",
                    user, module, trial.BeginTime, trial.EndTime, trial.WeaponType, trial.Equipment);
            }

            return new TrialSetResp();
        });
    }

    /// <summary>The player's whole clan may fight for a mystery trial, so it must be one that the game could have drawn just now.</summary>
    private bool IsPossible(string module, TrialSetQuery trial, int now)
    {
        const int ClocksDiffer = 60;
        return tables.Mysteries.configList.Find(mystery => mystery.module == module) is { } mystery
            && trial.EndTime <= now + mystery.duration + ClocksDiffer
            && mystery.weapon.Contains(trial.WeaponType) && tables.Mysteries.Holds(trial.WeaponType, trial.Equipment);
    }
}
