using Engine;
using Google.Protobuf;

namespace Server;

/// <summary>
/// Sends the operator's mails. He puts a mail as a <see cref="MailSetQuery"/> in JSON into the server's folder "outbox". When
/// the next player asks for his mails, the file moves to "outbox/sent", or to "outbox/refused" with a line in the log.
/// </summary>
internal sealed class Outbox(ServerFolder folder, ServerDatabase database, MailStore mails)
{
    private readonly DirectoryInfo waiting = new(Path.Join(folder.Path, "outbox"));

    public async Task SendAll(int now)
    {
        if (!Directory.Exists(waiting.FullName))
            return;

        foreach (var file in waiting.GetFiles("*.json").OrderBy(file => file.Name, StringComparer.Ordinal))
        {
            try
            {
                var outcome = await Send(file, now) ? "sent" : "refused";
                file.MoveTo(Path.Join(waiting.CreateSubdirectory(outcome).FullName, file.Name), overwrite: true);
            }
            catch (Exception trouble) when (trouble is IOException or UnauthorizedAccessException)
            {
                // Another call may have moved it. If it is still there, the next one tries again.
                Log.Info($"the mail '{file.Name}' was left: {trouble.Message}");
            }
        }
    }

    private async Task<bool> Send(FileInfo file, int now)
    {
        try
        {
            var source = $"{file.Name} {file.LastWriteTimeUtc:O}";
            var mail = MailSetQuery.Parser.ParseJson(await File.ReadAllTextAsync(file.FullName));
            await database.Write(connection => mails.Add(connection, mail, now, source));
            return true;
        }
        catch (Exception fault) when (fault is Refusal or InvalidJsonException or InvalidProtocolBufferException)
        {
            Log.Warning($"the mail '{file.Name}' was refused: {fault.Message}");
            return false;
        }
    }
}
