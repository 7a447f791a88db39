/*
 * Makes one test case of each concrete request type found beside the three rule classes, and sends
 * it up to twelve times to a started game with randomly filled fields. The saved state is compared
 * before and after, and a request that ends in an error must have left it as it was. The dice have
 * a fixed seed, so a failing case comes back with the same values.
 */
using System.Collections;
using System.Globalization;
using Engine.Maths;
using Fernhoof.Base;
using Fernhoof.Client;
using Fernhoof.Items;
using Fernhoof.Start;
using Fernhoof.Unused;
using MurvexHelper;

namespace Fernhoof.Tests;

/// <summary>Sends every kind of request with fields that are sometimes right, often wrong, and never checked by a screen.</summary>
public class RefusedRequestTests
{
    private const int TriesPerRequest = 12;

    private static IEnumerable<Type> Requests => new[] { typeof(GameRules), typeof(GameServer), typeof(UnusedRules) }
        .SelectMany(type => type.Assembly.GetTypes())
        .Where(type => type.IsSubclassOf(typeof(C2S)) && !type.IsAbstract)
        .OrderBy(type => type.Name);

    [TestCaseSource(nameof(Requests))]
    public void aRefusedRequestChangesNothing(Type type)
    {
        using var game = RulesGame.started();
        var dice = new RandomSource(7);
        string before = game.snapshot();
        for (int i = 0; i < TriesPerRequest; i++)
        {
            var request = (C2S)Activator.CreateInstance(type)!;
            // The id is known only from an instance, so the check stands inside the loop; a type
            // that the server lists as unhandled passes without being sent.
            if (game.server.getUnhandled().Contains((eProtocol)request.pid))
                return;

            foreach (var field in type.GetFields())
                field.SetValue(request, invent(field.FieldType, game, dice));

            game.ask<S2C>(request);
            string after = game.snapshot();
            if (game.lastError != eProtocolError.None)
                Assert.That(after, Is.EqualTo(before), $"{game.lastError} to {JsonHelper.toJson(request)}");

            // An accepted request may change the game, so its result is the state that the next
            // try is measured against.
            before = after;
        }
    }

    private static object? invent(Type type, RulesGame game, RandomSource dice)
    {
        if (type == typeof(string))
            return pick(dice, [.. game.db<ItemDB>(eDB.Item).items.Select(item => item.uuid), "", "nobody"]);
        // A boxed int can't be added to a List<long>, so the number is converted to the exact
        // type.
        if (type == typeof(int) || type == typeof(long) || type == typeof(float))
            return Convert.ChangeType(pick(dice, [.. game.db<ItemDB>(eDB.Item).items.Select(item => item.id), -5, -1, 0, 1, 2, 3, 101, 1000]), type, CultureInfo.InvariantCulture);
        if (type == typeof(bool))
            return dice.Range(0, 2) == 1;
        if (type.IsEnum)
            return pick(dice, [.. Enum.GetValues(type).Cast<object>(), Enum.ToObject(type, 99)]);
        if (type.GetInterface(nameof(IList)) is null)
            return type.GetConstructor([]) is null ? null : Activator.CreateInstance(type);

        var list = (IList)Activator.CreateInstance(type)!;
        // The upper end of Range is excluded, so a list gets none, one or two elements, each
        // invented by the same rules.
        for (int i = dice.Range(0, 3); i > 0; i--)
            list.Add(invent(type.GetGenericArguments()[0], game, dice));

        return list;
    }

    private static T pick<T>(RandomSource dice, List<T> values) => values[dice.Range(0, values.Count)];
}
