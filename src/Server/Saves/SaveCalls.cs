using Engine;
using Game.Core;
using Game.Data;

namespace Server;

/// <summary>Loading and saving the game.</summary>
internal sealed class SaveCalls(ServerDatabase database, Sessions sessions, SaveStore saves, Profiles profiles, GameTables tables, SharedWork sharedWork)
    : IServerFeature
{
    private const int NoSaveYet = -99;

    /// <summary>The only table that the server writes itself.</summary>
    private const string Orders = "svrOrder";

    private static readonly string KeySource = Settings.Text("playerKeySource");

    public void AddTo(CallBook calls)
    {
        calls.Add<UserGetReq, UserGetResp>("user/get", Get);
        calls.Add<UserGetReq, UserGetResp>("cloud/user/get", (_, _) => new UserGetResp { Data = new UserGetModel { Json = "{}" } });
        // These tables belong to the device. One contains a password, and nothing ever reads them here, so they are not stored.
        calls.Add<UserSetReq, UserSetResp>("user/set", (_, _) => new UserSetResp());
        calls.Add<SaveUpload, PackUpdateResp>("pack/update", Update);
        calls.Add<TrialSetReq, TrialSetResp>("trial/set", SetTrials);
    }

    private UserGetResp Get(Call call, UserGetReq request)
    {
        // With any verdict but "no save yet", the game would start without the save and overwrite it with its next upload.
        if (call.Session is not { Replaced: false } session)
            throw new UnauthorizedAccessException("a saved game was asked for without a session");

        var document = database.Read(connection => saves.Document(connection, session.User));
        return document == null ? throw new Refusal(NoSaveYet) : new UserGetResp { Data = new UserGetModel { Json = document } };
    }

    private async Task<PackUpdateResp> Update(Call call, SaveUpload request)
    {
        var user = call.User;
        var moment = request.Data ?? new SaveMoment();
        using var uploaded = new UploadedTables(Signature.Of(KeySource, user.Select(letter => letter.ToString())));
        foreach (var (name, value) in UploadedTables.In(call.Body))
        {
            if (name == "gzip")
                continue;

            if (name == Orders || !tables.AreSaved(name) || !uploaded.Add(name, value, isRead: name == SharedWork.Table || Profiles.Reads(name)))
                throw Refuse(name);
        }

        if (!double.IsFinite(moment.Timestamp))
            throw new Refusal(-1);

        await database.Write(connection =>
        {
            if (!Sessions.IsNews(connection, call.Session!, moment.Number))
                return false;

            saves.Save(connection, user, uploaded.Packed, moment.Timestamp, call.Seconds);
            profiles.Update(connection, user, uploaded.Json);
            sharedWork.Update(connection, user, uploaded.Json);
            sessions.SaveActivity(connection);
            return true;
        });
        var answer = new PackModel();
        if (uploaded.Json.ContainsKey(SharedWork.Table))
            answer.BwhdModels.Add(await sharedWork.Models(call.Now));
        return new PackUpdateResp { Data = answer };

        static Refusal Refuse(string table)
        {
            Log.Warning($"an upload was refused: its table '{(table.Length > 40 ? table[..40] : table)}' is damaged or unknown");
            return new Refusal(-1);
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
